import { useState } from 'react';
import { useSubmit } from '@/app/components';
import { getPriceWithPromoCode } from '../operations';

interface PromoCodeOptions {
  /** In riyals. */
  normalPrice: number;
  type: unknown;
  onPromoSuccess?: (code: string) => void;
  onPromoFailed: () => void;
}

export function usePromoCode({ normalPrice, type, onPromoSuccess, onPromoFailed }: PromoCodeOptions) {
  const [couponCode, setCouponCode] = useState<string>();
  const [discount, setDiscount] = useState<{ value: number; price: number }>();

  const { submit, isPending } = useSubmit('getPriceWithPromoCode', async () => {
    // Only boosts have a string as `type`. Don't send promo codes for boosts: they aren't accepted, and the
    // server would return a technical error message.
    if (typeof type !== 'number') return onPromoFailed();
    const promo_code = couponCode ?? '';
    const price = await getPriceWithPromoCode({
      amount: normalPrice,
      transaction_type_id: type,
      promo_code,
    }).catch(() => null);
    // Reject the promo code if the response lacks the discount or the reduced price. Without the reduced
    // price, the user would see a discount but pay the full price.
    if (!price?.discount_value || !Number.isFinite(price.price_after_discount)) return onPromoFailed();
    setDiscount({ value: price.discount_value, price: price.price_after_discount });
    onPromoSuccess?.(promo_code);
  });

  return {
    couponCode,
    setCouponCode,
    discountPrice: discount?.value ?? 0,
    totalPriceAfterDiscount: discount?.price ?? normalPrice,
    fetchDiscount: submit,
    resetDiscount: () => setDiscount(undefined),
    isLoadingPromo: isPending,
  };
}
