import type { CategoryFields } from '@/app/domain';
import type { AppType, AppVersionInfo, ConfigurationsQuery } from '@/contract/generated';
import { ask } from '../ask';
import { APP_VERSION, BOOKING_CATEGORIES_FIELDS, CATEGORIES_FIELDS, CONFIGURATIONS } from './documents';

const path = ['Info', 'configurations'] as const;

/** What the server switches on and off while the app is installed. */
export const configurations = () =>
  ask<ConfigurationsQuery['Info']['configurations']>('open', path, CONFIGURATIONS);

export async function getCategoriesFields() {
  const answer = await ask<{ categories_fields: CategoryFields[] | null }>('open', path, CATEGORIES_FIELDS);
  return answer?.categories_fields ?? null;
}

export async function getBookingCategoriesFields() {
  const answer = await ask<{ booking_categories_fields: CategoryFields[] | null }>(
    'open',
    path,
    BOOKING_CATEGORIES_FIELDS,
  );
  return answer?.booking_categories_fields ?? null;
}

export const appVersion = (type: AppType) =>
  ask<AppVersionInfo>('open', ['Info', 'appVersion'], APP_VERSION, { type });
