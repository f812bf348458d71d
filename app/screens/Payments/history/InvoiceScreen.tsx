import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { AppLayout } from '@/app/components';
import { MissingRows, requestOf } from '@/app/components/lists';
import { notFoundToast } from '@/app/core/helpers';
import { type RouteParams, useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { WebView } from '@/platform/web';
import { fetchInvoice } from './operations';

export function InvoiceScreen() {
  const { type = 'fee', payment_id }: Partial<RouteParams['InvoiceScreen']> =
    useAppRoute<'InvoiceScreen'>().params ?? {};
  const { goBack } = useAppNavigation();
  const userId = useUser().user?.user_id;
  const invoice = useQuery({
    queryKey: ['invoice', userId, type, payment_id],
    queryFn: () => fetchInvoice({ type, payment_id: payment_id ?? 0 }),
    enabled: Boolean(payment_id),
  });

  useEffect(() => {
    if (payment_id) return;
    notFoundToast();
    goBack();
  }, [payment_id, goBack]);

  return (
    <AppLayout headerText={strings('invoice')}>
      {invoice.data ? (
        <WebView html={invoice.data} title={strings('invoice')} />
      ) : (
        <MissingRows request={requestOf(invoice)} notLoaded={strings('error_something_wrong')} />
      )}
    </AppLayout>
  );
}
