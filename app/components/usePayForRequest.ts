import { type RouteParams, useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';

type Checkout = RouteParams['PaymentMethodScreen'];

/** For services that are ordered first: the payment names the request, and opens only where it was sent. */
export function usePayForRequest() {
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();

  return (
    request: { id: number } | null,
    fee: Pick<Checkout['pkg'], 'name' | 'value' | 'type_id'>,
    onSuccess?: Checkout['onSuccess'],
  ) => {
    if (!request?.id) return toast({ type: 'error', body: strings('error_something_wrong') });
    if (!isCurrentScreen()) return;
    navigate('PaymentMethodScreen', { pkg: { ...fee, other: { request_id: request.id } }, onSuccess });
  };
}
