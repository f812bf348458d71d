import { useState } from 'react';
import { useSubmit } from '@/app/components';
import { getPriceWithPromoCode } from '../operations';

interface PromoCodeOptions {
  /** Riyals. */
  normalPrice: number;
  type: unknown;
  onPromoSuccess?: (code: string) => void;
  onPromoFailed: () => void;
}

export function usePromoCode({ normalPrice, type, onPromoSuccess, onPromoFailed }: PromoCodeOptions) {
  const [couponCode, setCouponCode] = useState<string>();
  const [discount, setDiscount] = useState<{ value: number; price: number }>();

  const { submit, isPending } = useSubmit('getPriceWithPromoCode', async () => {
    // There is none for a boost, whose type is a text. The server would say so in its engine's words.
    if (typeof type !== 'number') return onPromoFailed();
    const promo_code = couponCode ?? '';
    const price = await getPriceWithPromoCode({
      amount: normalPrice,
      transaction_type_id: type,
      promo_code,
    }).catch(() => null);
    // Without the new price the full one would be charged under a discount.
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
