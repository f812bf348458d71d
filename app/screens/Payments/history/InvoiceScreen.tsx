import { AppLayout, WebPage } from '@/app/components';
import { NotLoaded, toRequestState } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import { useOwnQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { fetchInvoice } from './operations';

export function InvoiceScreen() {
  const { type, payment_id } = useAppRoute<'InvoiceScreen'>().params;
  const invoice = useOwnQuery({
    queryKey: ['invoice', type, payment_id],
    queryFn: () => fetchInvoice({ type, payment_id }),
  });

  return (
    <AppLayout headerText={strings('invoice')}>
      {invoice.data ? (
        <WebPage html={invoice.data} title={strings('invoice')} />
      ) : (
        <NotLoaded request={toRequestState(invoice, 'invoice_not_loaded')} />
      )}
    </AppLayout>
  );
}
