import SearchX from 'lucide-react-native/icons/search-x';
import { ScrollView, StyleSheet } from 'react-native';
import { AppLayout, LabelValueRow } from '@/app/components';
import { EmptyStateNotice, LoadingOrError, toRequestState } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import { formatRiyals } from '@/app/domain';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TwoToneTable } from '@/ui-kit';
import { getPayoutDetail } from '../operations';
import { TableTitle } from '../TableTitle';
import { PayoutTransactions } from './PayoutTransactions';

export function PayoutDetailScreen() {
  const { payout_id } = useAppRoute<'PayoutDetailScreen'>().params;
  const query = useSignedInQuery({
    queryKey: ['getPayoutDetail', payout_id],
    queryFn: () => getPayoutDetail({ payout_id }),
  });
  const payout = query.data;

  return (
    <AppLayout headerText={strings('payout_details')} backgroundColor={colors.GRAY_01}>
      <ScrollView contentContainerStyle={styles.page}>
        {payout ? (
          <>
            <TwoToneTable>
              <TableTitle title={strings('payout_amount')} />
              <LabelValueRow
                label={strings('payout_amount')}
                value={formatRiyals(payout.amount)}
                color={colors.PRIMARY_07}
              />
              <LabelValueRow label={strings('payout_bank')} value={payout.user?.iban_bank} />
              <LabelValueRow label={strings('payout_iban')} value={payout.user?.iban} />
              <LabelValueRow label={strings('payout_id')} value={payout.payout_id} />
            </TwoToneTable>
            <PayoutTransactions payout={payout} />
          </>
        ) : (
          <LoadingOrError
            request={toRequestState(query, 'payouts_not_loaded')}
            empty={<EmptyStateNotice icon={SearchX} title={strings('error_not_found')} />}
          />
        )}
      </ScrollView>
    </AppLayout>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingBottom: 24 } });
