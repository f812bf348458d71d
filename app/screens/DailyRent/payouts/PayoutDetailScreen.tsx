import SearchX from 'lucide-react-native/icons/search-x';
import { ScrollView, StyleSheet } from 'react-native';
import { AppLayout, ValueBeside } from '@/app/components';
import { ListNotice, NotLoaded, toRequestState } from '@/app/components/lists';
import { useAppRoute } from '@/app/core/navigation';
import { inRiyals } from '@/app/domain';
import { useOwnQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { colors, TwoToneTable } from '@/ui-kit';
import { InfoTitle } from '../InfoTitle';
import { getPayoutDetail } from '../operations';
import { PayoutTransactions } from './PayoutTransactions';

export function PayoutDetailScreen() {
  const { payout_id } = useAppRoute<'PayoutDetailScreen'>().params;
  const query = useOwnQuery({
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
              <InfoTitle title={strings('payout_amount')} />
              <ValueBeside
                label={strings('payout_amount')}
                value={inRiyals(payout.amount)}
                color={colors.PRIMARY_07}
              />
              <ValueBeside label={strings('payout_bank')} value={payout.user?.iban_bank} />
              <ValueBeside label={strings('payout_iban')} value={payout.user?.iban} />
              <ValueBeside label={strings('payout_id')} value={payout.payout_id} />
            </TwoToneTable>
            <PayoutTransactions payout={payout} />
          </>
        ) : (
          <NotLoaded
            request={toRequestState(query, 'payouts_not_loaded')}
            empty={<ListNotice icon={SearchX} title={strings('error_not_found')} />}
          />
        )}
      </ScrollView>
    </AppLayout>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingBottom: 24 } });
