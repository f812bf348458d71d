import { StyleSheet, View } from 'react-native';
import { LabelValueRow } from '@/app/components';
import { formatStayDate } from '@/app/components/booking';
import { useAppNavigation } from '@/app/core/navigation';
import { formatRiyals } from '@/app/domain';
import { formatNightCount, strings } from '@/app/texts';
import { colors, rounded, TarvikText, TwoToneTable } from '@/ui-kit';
import type { BookingRecord } from '../operations';
import { TableTitle } from '../TableTitle';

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
      <TableTitle title={strings('reservation_info')}>{stay.is_referral && <ReferralBadge />}</TableTitle>
      <LabelValueRow
        label={strings('booking_unit_id')}
        value={`#${listing_id}`}
        onPress={() => push('ListingScreen', { listingId: listing_id })}
      />
      <LabelValueRow
        label={strings('paid_amount')}
        value={formatRiyals(stay.paid_amount)}
        color={colors.PRIMARY_07}
      />
      <LabelValueRow label={strings('booking_check_in')} value={formatStayDate(stay.check_in_date)} />
      <LabelValueRow label={strings('booking_check_out')} value={formatStayDate(stay.check_out_date)} />
      <LabelValueRow label={strings('booking_nights')} value={formatNightCount(stay.number_of_nights ?? 0)} />
    </TwoToneTable>
  );
}

const styles = StyleSheet.create({
  badge: { paddingHorizontal: 8, paddingVertical: 2, backgroundColor: colors.BLUE, ...rounded.xs },
});
