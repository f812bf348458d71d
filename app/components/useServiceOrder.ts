import { useRef } from 'react';
import { type RouteParams, useAppNavigation } from '@/app/core/navigation';

interface Made {
  form: string;
  request_id: number;
  isPaid?: boolean;
}

/**
 * Orders a service and leads to its payment. Whoever comes back from there and goes on with the form
 * as it was pays for the same order, and once.
 */
export function useServiceOrder<Form>(create: (form: Form) => Promise<number>) {
  const { navigate } = useAppNavigation();
  const latest = useRef<Made>(undefined);

  return async (filled: Form) => {
    const form = JSON.stringify(filled);
    if (latest.current?.form !== form) latest.current = { form, request_id: await create(filled) };
    const made = latest.current;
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
