import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type ComponentType, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { today, useToday } from '@/platform/clock';
import { ClickableIcon, TarvikText } from '../base';
import { kitText } from '../handle';
import { draggedSideways } from '../motion';
import { colors, step } from '../theme';
import { Day, type DayComponentProps, type DayMarking } from './Day';
import { calendarArabicLocal, calendarEnglishLocal } from './locales';
import { type CalendarDay, getWeeks, startOfMonth, toCalendarDay } from './month';
import { type CalendarTheme, defaultCalendarTheme } from './theme';
import { useMonthSwipe } from './useMonthSwipe';

interface TarvikCalendarProps {
  locale?: string;
  theme?: CalendarTheme;
  /** "YYYY-MM-DD"; without one, the current month is shown. */
  initialDate?: string;
  /** Days outside the limits cannot be pressed. */
  minDate?: string;
  maxDate?: string;
  markedDates?: Record<string, DayMarking>;
  markingType?: string;
  dayComponent?: ComponentType<DayComponentProps>;
  onDayPress?: (day: CalendarDay) => void;
  enableSwipeMonths?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

function monthOf(dateString: string | undefined): number {
  const day = toCalendarDay(dateString ? Date.parse(dateString) : today());
  return startOfMonth(day.year, day.month);
}

export function TarvikCalendar({
  locale,
  theme,
  initialDate,
  minDate,
  maxDate,
  markedDates,
  dayComponent: DayComponent,
  onDayPress,
  enableSwipeMonths = false,
  style,
  testID,
}: TarvikCalendarProps) {
  const isArabic = locale === 'ar';
  const names = isArabic ? calendarArabicLocal : calendarEnglishLocal;
  const look = { ...defaultCalendarTheme, ...theme };

  const [monthStart, setMonthStart] = useState(() => monthOf(initialDate));
  const [lastInitialDate, setLastInitialDate] = useState(initialDate);
  if (initialDate !== lastInitialDate) {
    setLastInitialDate(initialDate);
    setMonthStart(monthOf(initialDate));
  }

  const shown = toCalendarDay(monthStart);
  const weeks = useMemo(() => getWeeks(monthStart), [monthStart]);
  const now = useToday();

  const show = (year: number, month: number) => setMonthStart(startOfMonth(year, month));
  const move = (months: number) => show(shown.year, shown.month + months);
  const swipe = useMonthSwipe(enableSwipeMonths, move);

  const isOutside = ({ dateString }: CalendarDay) =>
    Boolean((minDate && dateString < minDate) || (maxDate && dateString > maxDate));

  function press(day: CalendarDay) {
    if (isOutside(day)) return;
    if (day.month !== shown.month) show(day.year, day.month);
    onDayPress?.(day);
  }

  function drawDay(day: CalendarDay) {
    const isDisabled = isOutside(day) || day.month !== shown.month;
    const isToday = day.timestamp === now;
    const label = `${day.day} ${names.monthNames[day.month - 1]} ${day.year}`;
    const cell: DayComponentProps = {
      date: day,
      accessibilityLabel: isToday ? `${names.today}, ${label}` : label,
      state: isDisabled ? 'disabled' : isToday ? 'today' : undefined,
      marking: markedDates?.[day.dateString],
      onPress: () => press(day),
    };
    if (DayComponent) return <DayComponent {...cell} />;
    return (
      <Day
        {...cell}
        isOutside={isOutside(day)}
        color={isDisabled ? look.textDisabledColor : isToday ? look.todayTextColor : look.dayTextColor}
      />
    );
  }

  const title = `${names.monthNames[shown.month - 1]} ${shown.year}`;
  return (
    <View
      testID={testID}
      style={[
        styles.calendar,
        enableSwipeMonths && draggedSideways,
        { backgroundColor: look.calendarBackground },
        style,
      ]}
      {...swipe}
    >
      <View style={styles.header}>
        <ClickableIcon
          icon={isArabic ? ChevronRight : ChevronLeft}
          size={30}
          color={look.arrowColor}
          accessibilityLabel={kitText('previousMonth')}
          onPress={() => move(-1)}
        />
        <TarvikText
          customStyle={{
            color: look.monthTextColor,
            fontFamily: look.textMonthFontFamily,
            fontSize: look.textMonthFontSize,
          }}
        >
          {title}
        </TarvikText>
        <ClickableIcon
          icon={isArabic ? ChevronLeft : ChevronRight}
          size={30}
          color={look.arrowColor}
          accessibilityLabel={kitText('nextMonth')}
          onPress={() => move(1)}
        />
      </View>
      <View style={styles.week}>
        {names.dayNamesShort.map((name) => (
          <View key={name} style={styles.cell}>
            <TarvikText
              numberOfLines={1}
              textAlign="center"
              customStyle={{
                color: colors.GRAY_04,
                fontFamily: look.textDayHeaderFontFamily,
                fontSize: look.textDayHeaderFontSize,
              }}
            >
              {name}
            </TarvikText>
          </View>
        ))}
      </View>
      {weeks.map((week) => (
        <View key={week[0]?.dateString} style={styles.week}>
          {week.map((day) => (
            <View key={day.dateString} style={styles.cell}>
              {drawDay(day)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { paddingBottom: step(2), paddingHorizontal: step(2) },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: step(2),
    paddingVertical: step(3),
  },
  week: { flexDirection: 'row', marginVertical: 3 },
  cell: { alignItems: 'center', flex: 1, minWidth: 0 },
});
