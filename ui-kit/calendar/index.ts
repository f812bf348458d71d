export type { DayComponentProps, DayMarking } from './Day';
export { calendarArabicLocal, calendarEnglishLocal } from './locales';
export type { CalendarDay } from './month';
export { TarvikCalendar } from './TarvikCalendar';
export { defaultCalendarTheme } from './theme';
