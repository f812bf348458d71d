import { readNumber } from '@/app/core/helpers';
import type { NewListingState } from '@/app/state';

const read = (value: unknown) => readNumber(String(value ?? '')) ?? 0;

/**
 * Price, area and price per metre stay in step. The derived value is stored with the typed one,
 * so that neither sets off the other.
 */
export function linkPrices(draft: NewListingState, key: 'price' | 'area' | 'meter_price', text: string) {
  const typed = read(text);
  const area = read(draft.area);
  const perMetre = read(draft.meter_price);
  const derived = {
    // The first digits of a price would give 0: that reads as none, and would not be worked out again.
    price: area && perMetre ? { meter_price: Math.max(1, Math.round(typed / area)) } : {},
    meter_price: area ? { price: typed * area } : {},
    area: perMetre ? { price: typed * perMetre } : {},
  };
  return { ...(text && derived[key]), [key]: text };
}
