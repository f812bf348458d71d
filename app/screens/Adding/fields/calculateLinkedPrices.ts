import { parseNumberInput } from '@/app/core/helpers';
import type { NewListingState } from '@/app/state';

export const parseAmount = (value: unknown) => parseNumberInput(String(value ?? '')) ?? 0;

/**
 * Calculates the price when the user changes the area or the price per meter, and the price per meter when
 * the user changes the price. Calculates nothing if the area or the price per meter is empty. Returns the
 * entered and the calculated value. Store both in one update, so that the calculated value doesn't start
 * another calculation.
 */
export function calculateLinkedPrices(
  draft: NewListingState,
  key: 'price' | 'area' | 'meter_price',
  text: string,
) {
  const amount = parseAmount(text);
  const area = parseAmount(draft.area);
  const pricePerMeter = parseAmount(draft.meter_price);
  const calculated = {
    // Keep the price per meter at 1 or more. While the user types the first digits of a price, the result
    // could round to 0. A price per meter of 0 counts as empty, so it would never be calculated again.
    price: area && pricePerMeter ? { meter_price: Math.max(1, Math.round(amount / area)) } : {},
    meter_price: area ? { price: Math.round(amount * area) } : {},
    area: pricePerMeter ? { price: Math.round(amount * pricePerMeter) } : {},
  };
  return { ...(text && calculated[key]), [key]: text };
}
