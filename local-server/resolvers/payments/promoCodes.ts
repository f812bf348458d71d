const TOP_UP = 62;

// Discounts in percent.
const discounts: Record<string, number> = { TARVIK20: 20, EID10: 10 };

/** Applies a promo code to a price. Wallet top-ups get no discount. */
export function applyPromoCode(code: string, price: number, transactionType: number) {
  const percent = transactionType === TOP_UP ? 0 : (discounts[code.trim().toUpperCase()] ?? 0);
  const discount_value = Math.round(price * percent) / 100;
  return { price_after_discount: Math.round((price - discount_value) * 100) / 100, discount_value };
}
