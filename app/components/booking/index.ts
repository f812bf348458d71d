export { BookingCalendar } from './BookingCalendar';
export { BookingCalendarBottomModal } from './BookingCalendarBottomModal';
export { CalendarWithPricing } from './CalendarWithPricing';
export * from './dates';
export { explainUnavailable } from './explainUnavailable';
export { noteCharge, reservedDaysKey, useBookingDates } from './useBookingDates';
export { useSpecialPricing } from './useSpecialPricing';
