/*
 * Shows date pickers with a Hijri option, with a time, with an error and disabled, followed by a
 * calendar with marked days. The first two pickers write the timestamp they report into state and
 * get it back as their value.
 */
import { useState } from 'react';
import { TarvikCalendar } from '../calendar';
import { DatePicker } from '../date-picker';
import { colors, rounded } from '../theme';
import { localized } from './localized';

/**
 * Marks one day as a solid block, since background and border share the colour. The calendar needs
 * `markingType="custom"` for these styles.
 */
const createStayMarking = (color: string) => ({
  customStyles: {
    container: { backgroundColor: color, borderColor: color, borderWidth: 1 },
    text: { color: colors.WHITE },
  },
});

export function DateSection() {
  // Months count from 0 in `Date.UTC`, so this is 31 January 1990, at midnight UTC in
  // milliseconds.
  const [birth, setBirth] = useState(Date.UTC(1990, 0, 31));
  // Stays undefined until a time is chosen, so that the placeholder has a use.
  const [reminder, setReminder] = useState<number>();
  return (
    <>
      <DatePicker
        title={localized('تاريخ الميلاد', 'Date of birth')}
        value={birth}
        onChangeValue={(_, timestamp) => setBirth(timestamp)}
        showHijriOption
        hijriText={localized('هجري', 'Hijri')}
      />
      <DatePicker
        title={localized('موعد التذكير', 'Reminder')}
        placeholder={localized('اختر الموعد', 'Choose a time')}
        value={reminder}
        onChangeValue={(_, timestamp) => setReminder(timestamp)}
        showTimePicker
      />
      <DatePicker
        placeholder={localized('اختر التاريخ', 'Choose a date')}
        errorMessage={localized('التاريخ مطلوب', 'A date is required')}
      />
      <DatePicker title={localized('غير متاح', 'Disabled')} value={Date.UTC(2024, 2, 5)} disabled />
      <TarvikCalendar
        locale={localized('ar', 'en')}
        initialDate="2024-03-01"
        minDate="2024-03-03"
        enableSwipeMonths
        markingType="custom"
        style={rounded.sm}
        markedDates={{
          '2024-03-12': createStayMarking(colors.BLUE_04),
          '2024-03-13': createStayMarking(colors.BLUE_04),
          '2024-03-14': createStayMarking(colors.BLUE_04),
          '2024-03-20': { marked: true },
        }}
      />
    </>
  );
}
