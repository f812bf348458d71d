import { StyleSheet } from 'react-native';
import { AppLayout } from '@/app/components';
import { PagedList } from '@/app/components/lists';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';
import type { Payout } from '../operations';
import { PayoutListItem } from './PayoutListItem';
import { usePayoutsList } from './usePayoutsList';

const renderPayout = (payout: Payout) => <PayoutListItem payout={payout} />;

export const PayoutsListScreen = () => (
  <AppLayout headerText={strings('payout')} backgroundColor={colors.GRAY_01}>
    <PagedList list={usePayoutsList()} renderRow={renderPayout} contentContainerStyle={styles.list} />
  </AppLayout>
);

const styles = StyleSheet.create({ list: { gap: 8, paddingVertical: 12 } });
