import { useQuery } from '@tanstack/react-query';
import { AppLayout, WebPage } from '@/app/components';
import { MissingRows, requestOf } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { fetchInvoice } from './operations';

export function InvoiceScreen() {
  const { type, payment_id } = useAppRoute<'InvoiceScreen'>().params;
  const userId = useUser().user?.user_id;
  const invoice = useQuery({
    queryKey: ['invoice', userId, type, payment_id],
    queryFn: () => fetchInvoice({ type, payment_id }),
  });

  return (
    <AppLayout headerText={strings('invoice')}>
      {invoice.data ? (
        <WebPage html={invoice.data} title={strings('invoice')} />
      ) : (
        <MissingRows request={requestOf(invoice, 'invoice_not_loaded')} />
      )}
    </AppLayout>
  );
}
