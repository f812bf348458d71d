// biome-ignore lint/style/noRestrictedImports: the page that asks is gone by then
import { resetToMap, useFormPages } from '@/app/core/navigation';

const pages = ['PaymentMethodScreen', 'InstantPayScreen', 'PaymentSuccessScreen'] as const;

/** Takes the payment's pages from the stack, so that whoever sells can lead on from theirs. */
export function useLeaveCheckout() {
  const checkout = useFormPages(pages);
  return (leadOn?: () => void) => {
    checkout.end(leadOn ? undefined : resetToMap);
    leadOn?.();
  };
}
