const TOP_UP = 62;

// Percent off.
const codes: Record<string, number> = { TARVIK20: 20, EID10: 10 };

/** No code lowers the price of a wallet top-up. */
export function priceWith(code: string, amount: number, type: number) {
  const percent = type === TOP_UP ? 0 : (codes[code.trim().toUpperCase()] ?? 0);
  const discount_value = Math.round(amount * percent) / 100;
  return { price_after_discount: Math.round((amount - discount_value) * 100) / 100, discount_value };
}
