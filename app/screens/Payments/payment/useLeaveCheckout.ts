// biome-ignore lint/style/noRestrictedImports: the calling screen may already be closed, so `useAppNavigation` would do nothing
import { resetToMap, useCloseFormScreens } from '@/app/core/navigation';

const checkoutScreens = ['PaymentMethodScreen', 'InstantPayScreen', 'PaymentSuccessScreen'] as const;

/**
 * Returns a function that closes the payment screens and then calls `onLeft`. Without `onLeft`, the map
 * opens.
 */
export function useLeaveCheckout() {
  const checkout = useCloseFormScreens(checkoutScreens);
  return (onLeft?: () => void) => {
    checkout.end(onLeft ? undefined : resetToMap);
    onLeft?.();
  };
}
