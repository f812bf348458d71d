import type { UserSearch } from '@/app/api/requests';
import { numberWithCommas } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';

type Bound = number | null | undefined;

interface Words {
  min: TranslationKey;
  max: TranslationKey;
  unit: TranslationKey;
}

// The greater one stands first. 0 is no bound.
function inWords(lte: Bound, gte: Bound, { min, max, unit }: Words, write: (value: number) => string) {
  if (!lte && !gte) return '';
  const bounds =
    lte && gte ? [write(lte), '-', write(gte)] : [strings(lte ? max : min), write(lte || gte || 0)];
  return [...bounds, strings(unit)].join(' ');
}

export const areaText = ({ area_lte, area_gte }: Partial<UserSearch>) =>
  inWords(area_lte, area_gte, { min: 'size_min', max: 'size_max', unit: 'm2' }, String);

export const priceText = ({ price_lte, price_gte }: Partial<UserSearch>) =>
  inWords(price_lte, price_gte, { min: 'price_min', max: 'price_max', unit: 'sar' }, numberWithCommas);
