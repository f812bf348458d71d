import { AppLayout, WebPage } from '@/app/components';
import { LoadingOrError, toRequestState } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { fetchInvoiceHtml } from './operations';

export function InvoiceScreen() {
  const { type, payment_id } = useAppRoute<'InvoiceScreen'>().params;
  const invoice = useSignedInQuery({
    queryKey: ['invoice', type, payment_id],
    queryFn: () => fetchInvoiceHtml({ type, payment_id }),
  });

  return (
    <AppLayout headerText={strings('invoice')}>
      {invoice.data ? (
        <WebPage html={invoice.data} title={strings('invoice')} />
      ) : (
        <LoadingOrError request={toRequestState(invoice, 'invoice_not_loaded')} />
      )}
    </AppLayout>
  );
}
