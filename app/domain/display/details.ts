import type { Language } from '@/app/core/config';
import { numberWithCommas } from '../helpers/texts';
import type { ListingFields } from '../records/listing';
import {
  type DisplayKey,
  type ListingFieldDisplay,
  ListingFieldValueType,
  listingFields,
} from './listingFields';

export interface ListingDetailRow {
  field: string;
  label: string;
  value: string;
  icon?: ListingFieldDisplay['icon'];
}

const { NUMBER, RANGE, TEXT, BOOLEAN } = ListingFieldValueType;
const areaKeys: DisplayKey[] = ['area', 'width', 'length', 'meter_price'];
const hiddenKeys = ['rent_period'];

const isShown = (key: string): key is DisplayKey => key in listingFields && !hiddenKeys.includes(key);

function hasValueToShow(key: DisplayKey, value: number) {
  const { valueType } = listingFields[key];
  // An age of 0 means a new building, and -1 an unknown age.
  if (key === 'age') return value >= 0;
  return valueType === TEXT || valueType === BOOLEAN ? value > 0 : value !== 0;
}

function formatRangeValue(key: DisplayKey, value: number, labels: string[], lang: Language) {
  if (key === 'age') {
    if (value <= 1) return labels[0] ?? '';
    return lang === 'ar' ? ` ${value} سنة` : `${value} years`;
  }
  return labels[value - 1] ?? String(value);
}

function formatValue(key: DisplayKey, value: number, lang: Language) {
  const { values, valueType }: ListingFieldDisplay = listingFields[key];
  const texts = values[lang];
  if (valueType === BOOLEAN) return value === 1 ? 'true' : 'false';
  if (valueType === NUMBER || typeof texts === 'string') {
    return String(texts).replace('%s', key === 'meter_price' ? numberWithCommas(value) : String(value));
  }
  return valueType === RANGE ? formatRangeValue(key, value, texts, lang) : (texts[value] ?? '');
}

/**
 * Returns the rows for the details of a listing. `keys` are the fields of the listing's category. A missing
 * detail counts as 0, so a building without an age is shown as new.
 */
export function getListingDetails(
  listing: Partial<ListingFields>,
  lang: Language = 'ar',
  keys: readonly string[] = [],
) {
  const getNumber = (key: DisplayKey) => Number(listing[key] ?? 0);
  const toRow = (key: DisplayKey): ListingDetailRow => {
    const { label, icon }: ListingFieldDisplay = listingFields[key];
    return { field: key, label: label[lang], value: formatValue(key, getNumber(key), lang), icon };
  };
  const isShownValue = (key: DisplayKey) => hasValueToShow(key, getNumber(key));

  return {
    areaFields: areaKeys.filter((key) => keys.includes(key) && isShownValue(key)).map(toRow),
    otherFields: keys
      .filter(isShown)
      .filter((key) => !areaKeys.includes(key) && (key === 'family' || isShownValue(key)))
      .map(toRow),
  };
}
