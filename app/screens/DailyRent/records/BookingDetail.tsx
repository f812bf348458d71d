import { ScrollView, StyleSheet } from 'react-native';
import { AppLayout } from '@/app/components';
import { useAppRoute } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { colors } from '@/ui-kit';
import { BookingDetailInfo } from './BookingDetailInfo';
import { BookingDetailParty } from './BookingDetailParty';

const createScreen = (party: TranslationKey) =>
  function BookingDetail() {
    const { booking } = useAppRoute<'MyBookingDetailScreen'>().params;
    return (
      <AppLayout headerText={strings('reservation_logs')} backgroundColor={colors.GRAY_01}>
        <ScrollView contentContainerStyle={styles.page}>
          <BookingDetailParty headerTitle={strings(party)} booking={booking} />
          <BookingDetailInfo booking={booking} />
        </ScrollView>
      </AppLayout>
    );
  };

/** Shows the user's booking of another user's unit, and the host's contact details. */
export const MyBookingDetailScreen = createScreen('booking_host_info');

/** Shows a booking of the user's own unit, and the guest's contact details. */
export const MyListingsBookingDetailScreen = createScreen('booking_guest_info');

const styles = StyleSheet.create({ page: { gap: 16, paddingBottom: 24 } });
