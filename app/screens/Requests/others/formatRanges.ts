import type { UserSearch } from '@/app/api/requests';
import { numberWithCommas } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';

type Bound = number | null | undefined;

interface RangeTexts {
  min: TranslationKey;
  max: TranslationKey;
  unit: TranslationKey;
}

// Formats a range as "upper limit - lower limit", followed by the unit. A limit of 0 means no limit.
function formatRange(
  lte: Bound,
  gte: Bound,
  { min, max, unit }: RangeTexts,
  formatNumber: (value: number) => string,
) {
  if (!lte && !gte) return '';
  const bounds =
    lte && gte
      ? [formatNumber(lte), '-', formatNumber(gte)]
      : [strings(lte ? max : min), formatNumber(lte || gte || 0)];
  return [...bounds, strings(unit)].join(' ');
}

export const formatAreaRange = ({ area_lte, area_gte }: Partial<UserSearch>) =>
  formatRange(area_lte, area_gte, { min: 'size_min', max: 'size_max', unit: 'm2' }, String);

export const formatPriceRange = ({ price_lte, price_gte }: Partial<UserSearch>) =>
  formatRange(price_lte, price_gte, { min: 'price_min', max: 'price_max', unit: 'sar' }, numberWithCommas);
