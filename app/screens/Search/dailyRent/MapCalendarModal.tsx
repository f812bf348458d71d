import {
  BookingCalendar,
  blockDateRange,
  formatToDateData,
  getBookableDateRange,
} from '@/app/components/booking';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { resetSearch, updateSingleDailyRentFilter } from '@/app/state';
import { strings } from '@/app/texts';
import { useToday } from '@/platform/clock';
import { BottomDrawer, type CalendarDay, colors } from '@/ui-kit';

const toDateData = (timestamp?: number) => (timestamp ? formatToDateData(timestamp) : undefined);

export function MapCalendarModal({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) {
  const dispatch = useAppDispatch();
  const { bookingCheckInTimestamp, bookingCheckOutTimestamp } =
    useAppSelector((state) => state.filter.dailyRentFilter) ?? {};
  const checkIn = toDateData(bookingCheckInTimestamp);
  const checkOut = toDateData(bookingCheckOutTimestamp);
  const { ranges } = blockDateRange(colors.BLUE_04, colors.WHITE, checkIn?.dateString, checkOut?.dateString);

  const setCheckIn = (value?: number) =>
    dispatch(updateSingleDailyRentFilter({ key: 'bookingCheckInTimestamp', value }));
  const setCheckOut = (value?: number) =>
    dispatch(updateSingleDailyRentFilter({ key: 'bookingCheckOutTimestamp', value }));

  const selectDay = ({ timestamp }: CalendarDay) => {
    if (!checkIn || checkOut) {
      setCheckIn(timestamp);
      if (checkOut) setCheckOut(undefined);
    } else if (timestamp < checkIn.timestamp) {
      setCheckOut(checkIn.timestamp);
      setCheckIn(timestamp);
    } else if (timestamp > checkIn.timestamp) setCheckOut(timestamp);
  };

  return (
    <BottomDrawer
      visible={visible}
      onDismiss={onDismiss}
      title={strings('choose_booking_date')}
      confirmText={strings('ok')}
      onConfirm={onDismiss}
    >
      <BookingCalendar
        {...getBookableDateRange(useToday())}
        onDayPressed={selectDay}
        selectedRanges={ranges}
        background={colors.WHITE}
        showReset={Boolean(checkIn && checkOut)}
        onReset={() => dispatch(resetSearch())}
      />
    </BottomDrawer>
  );
}
