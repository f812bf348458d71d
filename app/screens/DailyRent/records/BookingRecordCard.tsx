import { StyleSheet, View } from 'react-native';
import { formatStayDate } from '@/app/components/booking';
import { ListingThumbnail } from '@/app/components/listing';
import { useAppNavigation } from '@/app/core/navigation';
import { shortFormat, strings } from '@/app/texts';
import { BaseTarvikPressable, colors, getSize, rounded, TarvikShadow, TarvikText } from '@/ui-kit';
import type { BookingRecord } from '../operations';

interface BookingRecordCardProps {
  record: BookingRecord;
  isListingOwner?: boolean;
}

export function BookingRecordCard({ record, isListingOwner }: BookingRecordCardProps) {
  const { navigate } = useAppNavigation();
  const { payment_date, bookingDetails: stay } = record;
  const images = stay?.listing_images?.split(',');
  const open = () =>
    navigate(isListingOwner ? 'MyListingsBookingDetailScreen' : 'MyBookingDetailScreen', { booking: record });

  return (
    <TarvikShadow size="sm" containerStyle={styles.shadow}>
      <BaseTarvikPressable containerStyle={styles.card} style={styles.content} onPress={open}>
        <View style={styles.texts}>
          <View style={styles.line}>
            <TarvikText type="body-2" fontWeight="medium">{`${stay?.listing_id ?? '---'}#`}</TarvikText>
            <TarvikText type="body-3">{`${strings('booking_nights')}: ${stay?.number_of_nights ?? '---'}`}</TarvikText>
          </View>
          <TarvikText type="body-3" color={colors.PRIMARY_07}>
            {`${strings('booking_date')} : ${payment_date ? shortFormat(payment_date) : '---'}`}
          </TarvikText>
          <TarvikText type="body-3">{`${strings('booking_check_in')}: ${formatStayDate(stay?.check_in_date)}`}</TarvikText>
          <TarvikText type="body-3">{`${strings('booking_check_out')}: ${formatStayDate(stay?.check_out_date)}`}</TarvikText>
        </View>
        <ListingThumbnail listing={{ imgs: images }} style={styles.picture} />
      </BaseTarvikPressable>
    </TarvikShadow>
  );
}

const { height } = getSize(340, 130);
const styles = StyleSheet.create({
  shadow: { backgroundColor: colors.WHITE, ...rounded.md },
  card: { minHeight: height, overflow: 'hidden', ...rounded.md },
  content: { flex: 1, flexDirection: 'row' },
  texts: { flex: 1, justifyContent: 'space-between', gap: 4, padding: 12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  picture: { width: height, minHeight: height },
});
