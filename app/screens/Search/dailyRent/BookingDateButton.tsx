import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatBookingDateRange } from '@/app/components/booking';
import { useAppSelector } from '@/app/core/store';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, getSize, rounded, Spacer, TarvikShadow, TarvikText } from '@/ui-kit';
import { MapCalendarModal } from './MapCalendarModal';

export function BookingDateButton() {
  const [isOpen, setIsOpen] = useState(false);
  const { bookingCheckInTimestamp: checkIn, bookingCheckOutTimestamp: checkOut } =
    useAppSelector((state) => state.filter.dailyRentFilter) ?? {};
  const text =
    checkIn && checkOut ? formatBookingDateRange(checkIn, checkOut) : strings('choose_booking_date');

  return (
    <TarvikShadow size="md" containerStyle={styles.shadow}>
      <BaseTarvikPressable
        containerStyle={styles.button}
        style={styles.content}
        accessibilityRole="button"
        accessibilityLabel={text}
        onPress={() => setIsOpen(true)}
      >
        <CalendarDays size={20} color={colors.BLUE} />
        <Spacer width={8} />
        <TarvikText color={colors.BLUE} numberOfLines={1} containerStyle={styles.text}>
          {text}
        </TarvikText>
      </BaseTarvikPressable>
      <MapCalendarModal visible={isOpen} onDismiss={() => setIsOpen(false)} />
    </TarvikShadow>
  );
}

const styles = StyleSheet.create({
  shadow: { flexGrow: 1, flexShrink: 1, backgroundColor: colors.WHITE, ...rounded.md },
  button: { height: getSize(40, 40).height, ...rounded.md },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
  },
  text: { flexShrink: 1, minWidth: 0 },
});
