import { useRef } from 'react';
import { type RouteParams, useAppNavigation } from '@/app/core/navigation';

interface ServiceOrder {
  request_id: number;
  isPaid?: boolean;
}

/**
 * Returns a function that creates an order from the form values. It resolves to a second function, which
 * opens the payment of this order. If the user goes back and submits the same form again, the existing order
 * is reused, so that nobody pays twice.
 */
export function useCreatePayableOrder<Form>(createOrder: (values: Form) => Promise<number>) {
  const { navigate } = useAppNavigation();
  const orders = useRef(new Map<string, ServiceOrder>()).current;

  return async (values: Form) => {
    const formKey = JSON.stringify(values);
    const order: ServiceOrder = orders.get(formKey) ?? { request_id: await createOrder(values) };
    orders.set(formKey, order);
    return (pkg: RouteParams['PaymentMethodScreen']['pkg'], onSuccess?: () => void) => {
      if (order.isPaid) return navigate('PaymentSuccessScreen', { onDismiss: onSuccess });
      navigate('PaymentMethodScreen', {
        pkg: { ...pkg, other: { request_id: order.request_id } },
        onPaid: () => {
          order.isPaid = true;
        },
        onSuccess,
      });
    };
  };
}
