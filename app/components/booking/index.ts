export { BookingCalendar } from './BookingCalendar';
export { BookingCalendarBottomModal } from './BookingCalendarBottomModal';
export * from './dates';
export { useBookingDates } from './useBookingDates';
