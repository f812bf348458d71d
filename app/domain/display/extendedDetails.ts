import { appConfig } from '@/app/core/config';
import { asTranslationKey, strings } from '@/app/texts';
import type { ListingField } from '../form/fields';
import type { ListingExtendedDetails, ListingFields } from '../records/listing';
import { type DetailIcon, mapDailyRentExtendedFieldsToIcons } from './icons';

export const dailyRentExtendedKeys = [
  'check_in_hour',
  'check_out_hour',
  'last_time_to_book',
  'minimum_booking_days',
  'daily_renting_booking_conditions',
  'insurance',
  'daily_renting_grace_period',
] as const;

type DailyRentKey = (typeof dailyRentExtendedKeys)[number];
type Value = string | number | null;

export interface ExtendedDetailRow {
  field: string;
  label: string;
  value: Value;
}

export interface DailyRentRow extends ExtendedDetailRow {
  field: DailyRentKey;
  Icon?: DetailIcon;
}

const isDailyRentKey = (key: string): key is DailyRentKey =>
  dailyRentExtendedKeys.some((dailyRentKey) => dailyRentKey === key);

/**
 * Converts the extended details of a listing into labeled rows. Groups the rows into areas, daily rent, and
 * all others.
 */
export function formatExtendedDetails(
  details: Partial<ListingExtendedDetails>,
  extendedFieldsConfig?: readonly Pick<ListingField, 'id' | 'name'>[],
  allowedKeys?: readonly string[],
) {
  const extendedArea: ExtendedDetailRow[] = [];
  const extendedOther: ExtendedDetailRow[] = [];
  const dailyRentFields: DailyRentRow[] = [];

  for (const [field, value] of Object.entries<Value>(details)) {
    if (isDailyRentKey(field)) {
      const Icon = mapDailyRentExtendedFieldsToIcons[field];
      dailyRentFields.push({ field, label: strings(field), value, Icon });
    } else if (value && (!allowedKeys || allowedKeys.includes(field))) {
      (field.includes('_area') ? extendedArea : extendedOther).push({
        field,
        label: extendedFieldsConfig?.find(({ id }) => id === field)?.name[appConfig.lang] ?? '',
        value: field === 'ac_type' ? strings(asTranslationKey(`ejar_contract_ac_${value}`)) : value,
      });
    }
  }
  return { extendedArea, extendedOther, dailyRentFields };
}

/**
 * Inserts `extraRows` after the "length" row. Without this row, inserts them after the "area" row, or else at
 * the start. Changes `rows` itself.
 */
export function insertExtendedAreaDetails<Row extends { field: string }>(
  rows: Row[],
  extraRows: readonly Row[],
) {
  const findRowIndex = (key: string) => rows.findIndex(({ field }) => field === key);
  const length = findRowIndex('length');
  rows.splice((length < 0 ? findRowIndex('area') : length) + 1, 0, ...extraRows);
  return rows;
}

/** Returns whether the listing is a unit of a real-estate project. */
export const isListingFromProject = (listing: Partial<ListingFields>) =>
  Boolean(listing.bookable_unit) && (listing.project_id ?? 0) > 0;
