import type { AppType } from '@/contract/generated';
import { ask } from '../ask';
import { APP_VERSION, BOOKING_CATEGORIES_FIELDS, CATEGORIES_FIELDS, CONFIGURATIONS } from './documents';

/** What the server switches on and off while the app is installed. */
export const configurations = (showErrors?: boolean) =>
  ask('open', CONFIGURATIONS, ({ Info }) => Info.configurations, {}, { showErrors });

export const getCategoriesFields = (showErrors?: boolean) =>
  ask(
    'open',
    CATEGORIES_FIELDS,
    ({ Info }): unknown => Info.configurations.categories_fields,
    {},
    { showErrors },
  );

export const getBookingCategoriesFields = (showErrors?: boolean) =>
  ask(
    'open',
    BOOKING_CATEGORIES_FIELDS,
    ({ Info }): unknown => Info.configurations.booking_categories_fields,
    {},
    { showErrors },
  );

export const appVersion = (type: AppType, showErrors?: boolean) =>
  ask('open', APP_VERSION, ({ Info }) => Info.appVersion, { type }, { showErrors });
