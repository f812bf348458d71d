import type { UserSearch } from '@/app/api/requests';
import { appConfig } from '@/app/core/config';
import { numberWithCommas, type SearchField } from '@/app/domain';

type Value = number | null | undefined;

const getRequestValue = (request: UserSearch, key: string): Value => request[key as 'beds'];

export function getTapsValue(field: SearchField, value: Value) {
  if (!('choices' in field)) return undefined;
  return field.choices[appConfig.lang].find(({ query }) => query.value === value)?.value;
}
export const getPickerValue = getTapsValue;

export function getRadioValue(field: SearchField, value: Value) {
  const labels = field.type === 'radio' ? field.values?.[appConfig.lang] : undefined;
  return typeof value === 'number' ? labels?.[value] : undefined;
}

export function getRangeValue(field: SearchField, request: UserSearch) {
  if (field.type !== 'two-input-range') return undefined;
  const ends = field.fields[appConfig.lang].map(({ query }) =>
    getRequestValue(request, `${field.key}_${query.op}`),
  );
  if (!ends.some(Boolean)) return undefined;
  return ends.map((end) => (field.key === 'price' ? numberWithCommas(end) : String(end ?? ''))).join(' - ');
}

/**
 * Formats what a property request specifies for a field. Returns undefined if the request doesn't specify the
 * field.
 */
export function formatRequestField(field: SearchField, request: UserSearch) {
  const value = getRequestValue(request, field.key);
  switch (field.type) {
    case 'taps':
      return getTapsValue(field, value);
    case 'picker':
      return getPickerValue(field, value);
    case 'radio':
      return getRadioValue(field, value);
    case 'two-input-range':
      return getRangeValue(field, request);
    default:
      return undefined;
  }
}
