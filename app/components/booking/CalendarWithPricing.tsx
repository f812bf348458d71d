import { StyleSheet } from 'react-native';
import { appConfig } from '@/app/core/config';
import { useToday } from '@/platform/clock';
import { type CalendarDay, colors, TarvikCalendar } from '@/ui-kit';
import { CustomDayRenderer, type DayPrices, PricesContext } from './CustomDayRenderer';
import { type DayMarks, formatToCalendarDate } from './dates';

interface CalendarWithPricingProps {
  specialPricesArray: DayPrices;
  specialPriceDates: DayMarks;
  /** Not called for days in the past, unavailable days, and days without a price. */
  onDayPressed: (day: CalendarDay) => void;
}

export const CalendarWithPricing = ({
  specialPricesArray,
  specialPriceDates,
  onDayPressed,
}: CalendarWithPricingProps) => (
  <PricesContext value={specialPricesArray}>
    <TarvikCalendar
      locale={appConfig.lang}
      minDate={formatToCalendarDate(useToday())}
      markingType="custom"
      enableSwipeMonths
      markedDates={specialPriceDates}
      dayComponent={CustomDayRenderer}
      onDayPress={onDayPressed}
      style={styles.calendar}
    />
  </PricesContext>
);

const styles = StyleSheet.create({ calendar: { backgroundColor: colors.WHITE } });
