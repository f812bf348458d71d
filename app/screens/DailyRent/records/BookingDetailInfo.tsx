import { StyleSheet, View } from 'react-native';
import { ValueBeside } from '@/app/components';
import { writeDay } from '@/app/components/booking';
import { useAppNavigation } from '@/app/core/navigation';
import { inRiyals } from '@/app/domain';
import { countNights, strings } from '@/app/texts';
import { colors, rounded, TarvikText, TwoToneTable } from '@/ui-kit';
import { InfoTitle } from '../InfoTitle';
import type { BookingRecord } from '../operations';

const ReferralBadge = () => (
  <View style={styles.badge}>
    <TarvikText type="caption-1" color={colors.WHITE}>
      {strings('referral_link')}
    </TarvikText>
  </View>
);

export function BookingDetailInfo({ booking }: { booking: BookingRecord }) {
  const { push } = useAppNavigation();
  const stay = booking.bookingDetails;
  if (!stay) return null;
  const { listing_id } = stay;
  return (
    <TwoToneTable>
      <InfoTitle title={strings('reservation_info')}>{stay.is_referral && <ReferralBadge />}</InfoTitle>
      <ValueBeside
        label={strings('booking_unit_id')}
        value={`#${listing_id}`}
        onPress={() => push('ListingScreen', { listingId: listing_id })}
      />
      <ValueBeside
        label={strings('paid_amount')}
        value={inRiyals(stay.paid_amount)}
        color={colors.PRIMARY_07}
      />
      <ValueBeside label={strings('booking_check_in')} value={writeDay(stay.check_in_date)} />
      <ValueBeside label={strings('booking_check_out')} value={writeDay(stay.check_out_date)} />
      <ValueBeside label={strings('booking_nights')} value={countNights(stay.number_of_nights ?? 0)} />
    </TwoToneTable>
  );
}

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 8, paddingVertical: 2, backgroundColor: colors.BLUE, ...rounded.xs },
});
