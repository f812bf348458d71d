import { colors, textStyleMapping } from '../theme';

export interface CalendarTheme {
  backgroundColor?: string;
  calendarBackground?: string;
  dayTextColor?: string;
  todayTextColor?: string;
  textDisabledColor?: string;
  monthTextColor?: string;
  arrowColor?: string;
  textDayHeaderFontFamily?: string;
  textDayHeaderFontSize?: number;
  textMonthFontFamily?: string;
  textMonthFontSize?: number;
}

export const defaultCalendarTheme = {
  backgroundColor: colors.GRAY_01,
  calendarBackground: colors.GRAY_01,
  dayTextColor: colors.GRAY_05,
  todayTextColor: colors.PRIMARY,
  textDisabledColor: colors.GRAY_02,
  monthTextColor: colors.GRAY_07,
  arrowColor: colors.PRIMARY,
  textDayHeaderFontFamily: textStyleMapping['caption-2'].fontFamily,
  textDayHeaderFontSize: textStyleMapping['caption-2'].fontSize,
  textMonthFontFamily: textStyleMapping['body-1'].fontFamily,
  textMonthFontSize: textStyleMapping['body-1'].fontSize,
} satisfies CalendarTheme;
