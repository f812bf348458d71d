import { useRef } from 'react';
import { type RouteParams, useAppNavigation } from '@/app/core/navigation';

interface Made {
  request_id: number;
  isPaid?: boolean;
}

/**
 * Orders a service and leads to its payment. Whoever comes back from there and goes on with a form that
 * was sent before pays for the same order, and once.
 */
export function useServiceOrder<Form>(create: (form: Form) => Promise<number>) {
  const { navigate } = useAppNavigation();
  const orders = useRef(new Map<string, Made>()).current;

  return async (filled: Form) => {
    const form = JSON.stringify(filled);
    const made: Made = orders.get(form) ?? { request_id: await create(filled) };
    orders.set(form, made);
    return (pkg: RouteParams['PaymentMethodScreen']['pkg'], onSuccess?: () => void) => {
      if (made.isPaid) return navigate('PaymentSuccessScreen', { onDismiss: onSuccess });
      navigate('PaymentMethodScreen', {
        pkg: { ...pkg, other: { request_id: made.request_id } },
        onPaid: () => {
          made.isPaid = true;
        },
        onSuccess,
      });
    };
  };
}
