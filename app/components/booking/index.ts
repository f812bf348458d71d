export { BookingCalendar } from './BookingCalendar';
export { BookingCalendarBottomModal } from './BookingCalendarBottomModal';
export { CalendarWithPricing } from './CalendarWithPricing';
export * from './dates';
export { showDatesUnavailableDialog } from './showDatesUnavailableDialog';
export { getReservedDaysQueryKey, markStayPaymentStarted, useBookingDates } from './useBookingDates';
export { useSpecialPricing } from './useSpecialPricing';
