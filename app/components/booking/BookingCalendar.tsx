import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import { StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, type CalendarDay, colors, getSize, TarvikCalendar, TarvikText } from '@/ui-kit';
import { type DayMarks, formatToCalendarDate } from './dates';

interface BookingCalendarProps {
  /** The first selectable day, as "YYYY-MM-DD". */
  minDate: string;
  maxDate: string;
  onDayPressed: (day: CalendarDay) => void;
  selectedRanges?: DayMarks;
  unavailableDates?: DayMarks;
  unavailableDatesTimestamp?: readonly number[];
  firstDateSelection?: CalendarDay;
  secondDateSelection?: CalendarDay;
  background?: string;
  showReset?: boolean;
  onReset?: () => void;
}

export function BookingCalendar({
  minDate,
  maxDate,
  onDayPressed,
  selectedRanges,
  unavailableDates,
  unavailableDatesTimestamp = [],
  firstDateSelection: checkIn,
  secondDateSelection: checkOut,
  background = colors.GRAY_01,
  showReset,
  onReset,
}: BookingCalendarProps) {
  const awaitsCheckOut = checkIn !== undefined && checkOut === undefined;
  // Guests must check out on the next reserved day at the latest.
  const reservedAfter = awaitsCheckOut
    ? unavailableDatesTimestamp.filter((timestamp) => timestamp > checkIn.timestamp)
    : [];
  const [lastDate] = [maxDate, ...reservedAfter.map(formatToCalendarDate)].sort();

  return (
    <View>
      <TarvikCalendar
        locale={appConfig.lang}
        initialDate={checkIn?.dateString}
        minDate={awaitsCheckOut ? checkIn.dateString : minDate}
        maxDate={lastDate}
        markingType="custom"
        markedDates={awaitsCheckOut ? selectedRanges : { ...unavailableDates, ...selectedRanges }}
        onDayPress={onDayPressed}
        enableSwipeMonths
        style={{ backgroundColor: background }}
      />
      <View style={styles.divider} />
      {showReset ? (
        <BaseTarvikPressable
          accessibilityRole="button"
          accessibilityLabel={strings('start_again')}
          style={styles.bar}
          onPress={onReset}
        >
          <RotateCcw size={18} color={colors.RED} />
          <TarvikText fontWeight="semiBold" color={colors.RED}>
            {strings('start_again')}
          </TarvikText>
        </BaseTarvikPressable>
      ) : (
        <View style={styles.bar}>
          <TarvikText>{strings('please_choose_date_range')}</TarvikText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: colors.GRAY_02 },
  bar: {
    height: getSize(360, 50).height,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
});
