import type { AppType } from '@/contract/generated';
import { runQuery } from '../graphql';
import { APP_VERSION, BOOKING_CATEGORIES_FIELDS, CATEGORIES_FIELDS, CONFIGURATIONS } from './documents';

/** Fetches the settings that the server can change without an update of the app. */
export const configurations = (showErrors?: boolean) =>
  runQuery('open', CONFIGURATIONS, ({ Info }) => Info.configurations, {}, { showErrors });

export const getCategoriesFields = (showErrors?: boolean) =>
  runQuery(
    'open',
    CATEGORIES_FIELDS,
    ({ Info }): unknown => Info.configurations.categories_fields,
    {},
    { showErrors },
  );

export const getBookingCategoriesFields = (showErrors?: boolean) =>
  runQuery(
    'open',
    BOOKING_CATEGORIES_FIELDS,
    ({ Info }): unknown => Info.configurations.booking_categories_fields,
    {},
    { showErrors },
  );

export const appVersion = (type: AppType, showErrors?: boolean) =>
  runQuery('open', APP_VERSION, ({ Info }) => Info.appVersion, { type }, { showErrors });
