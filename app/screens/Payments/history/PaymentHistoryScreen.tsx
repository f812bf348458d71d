import Receipt from 'lucide-react-native/icons/receipt';
import { AppLayout } from '@/app/components';
import { EmptyStateNotice, InlineRequestError, LoadingOrError } from '@/app/components/lists';
import { strings } from '@/app/texts';
import { colors, List, spacing } from '@/ui-kit';
import { PaymentItem } from './PaymentItem';
import { useFetchFees } from './useFetchFees';

export function PaymentHistoryScreen() {
  const { fees, request } = useFetchFees();
  return (
    <AppLayout headerText={strings('payments')} backgroundColor={colors.GRAY_01}>
      <List
        data={fees}
        renderItem={({ item }) => <PaymentItem payment={item} />}
        keyExtractor={({ type, payment_id }) => `${type}-${payment_id}`}
        contentContainerStyle={spacing.pb4}
        ListHeaderComponent={fees.length ? <InlineRequestError request={request} /> : null}
        ListEmptyComponent={
          <LoadingOrError
            request={request}
            empty={<EmptyStateNotice icon={Receipt} title={strings('no_result_found')} />}
          />
        }
      />
    </AppLayout>
  );
}
