import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { type ComponentType, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { today, useToday } from '@/platform/clock';
import { ClickableIcon, TarvikText } from '../base';
import { kitText } from '../handle';
import { horizontalDragStyle } from '../motion';
import { colors, step } from '../theme';
import { Day, type DayComponentProps, type DayMarking } from './Day';
import { calendarArabicLocal, calendarEnglishLocal } from './locales';
import { type CalendarDay, getMonthWeeks, startOfMonth, toCalendarDay } from './month';
import { type CalendarTheme, defaultCalendarTheme } from './theme';
import { useSwipeToChangeMonth } from './useSwipeToChangeMonth';

interface TarvikCalendarProps {
  locale?: string;
  theme?: CalendarTheme;
  /** The calendar opens with the month of this date ("YYYY-MM-DD"). Defaults to today. */
  initialDate?: string;
  /** Earliest date that can be pressed, as "YYYY-MM-DD". */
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

function getMonthStart(dateString: string | undefined): number {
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
  const appliedTheme = { ...defaultCalendarTheme, ...theme };

  const [monthStart, setMonthStart] = useState(() => getMonthStart(initialDate));
  const [lastInitialDate, setLastInitialDate] = useState(initialDate);
  if (initialDate !== lastInitialDate) {
    setLastInitialDate(initialDate);
    setMonthStart(getMonthStart(initialDate));
  }

  const shownMonth = toCalendarDay(monthStart);
  const weeks = useMemo(() => getMonthWeeks(monthStart), [monthStart]);
  const todayTimestamp = useToday();

  const showMonth = (year: number, month: number) => setMonthStart(startOfMonth(year, month));
  const changeMonth = (months: number) => showMonth(shownMonth.year, shownMonth.month + months);
  const swipeHandlers = useSwipeToChangeMonth(enableSwipeMonths, changeMonth);

  const isOutsideLimits = ({ dateString }: CalendarDay) =>
    Boolean((minDate && dateString < minDate) || (maxDate && dateString > maxDate));

  function pressDay(day: CalendarDay) {
    if (isOutsideLimits(day)) return;
    if (day.month !== shownMonth.month) showMonth(day.year, day.month);
    onDayPress?.(day);
  }

  function renderDay(day: CalendarDay) {
    const isDisabled = isOutsideLimits(day) || day.month !== shownMonth.month;
    const isToday = day.timestamp === todayTimestamp;
    const label = `${day.day} ${names.monthNames[day.month - 1]} ${day.year}`;
    const dayProps: DayComponentProps = {
      date: day,
      accessibilityLabel: isToday ? `${names.today}, ${label}` : label,
      state: isDisabled ? 'disabled' : isToday ? 'today' : undefined,
      marking: markedDates?.[day.dateString],
      onPress: () => pressDay(day),
    };
    if (DayComponent) return <DayComponent {...dayProps} />;
    return (
      <Day
        {...dayProps}
        isOutsideLimits={isOutsideLimits(day)}
        color={
          isDisabled
            ? appliedTheme.textDisabledColor
            : isToday
              ? appliedTheme.todayTextColor
              : appliedTheme.dayTextColor
        }
      />
    );
  }

  const title = `${names.monthNames[shownMonth.month - 1]} ${shownMonth.year}`;
  return (
    <View
      testID={testID}
      style={[
        styles.calendar,
        enableSwipeMonths && horizontalDragStyle,
        { backgroundColor: appliedTheme.calendarBackground },
        style,
      ]}
      {...swipeHandlers}
    >
      <View style={styles.header}>
        <ClickableIcon
          icon={isArabic ? ChevronRight : ChevronLeft}
          size={30}
          color={appliedTheme.arrowColor}
          accessibilityLabel={kitText('previousMonth')}
          onPress={() => changeMonth(-1)}
        />
        <TarvikText
          customStyle={{
            color: appliedTheme.monthTextColor,
            fontFamily: appliedTheme.textMonthFontFamily,
            fontSize: appliedTheme.textMonthFontSize,
          }}
        >
          {title}
        </TarvikText>
        <ClickableIcon
          icon={isArabic ? ChevronLeft : ChevronRight}
          size={30}
          color={appliedTheme.arrowColor}
          accessibilityLabel={kitText('nextMonth')}
          onPress={() => changeMonth(1)}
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
                fontFamily: appliedTheme.textDayHeaderFontFamily,
                fontSize: appliedTheme.textDayHeaderFontSize,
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
              {renderDay(day)}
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
