import Banknote from 'lucide-react-native/icons/banknote';
import { AppLayout } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, TarvikButton, TopAppBar } from '@/ui-kit';
import { BookingTabs } from './BookingTabs';

export function MyListingsBookingListScreen() {
  const { navigate } = useAppNavigation();
  const payouts = (
    <TarvikButton
      type="outline"
      title={strings('payout')}
      icon={Banknote}
      iconSize={20}
      onPress={() => navigate('PayoutsListScreen')}
    />
  );
  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={<TopAppBar text={strings('reservation_logs')} right={payouts} />}
    >
      <BookingTabs isListingOwner />
    </AppLayout>
  );
}
