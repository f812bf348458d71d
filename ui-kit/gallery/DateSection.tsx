import { useState } from 'react';
import { TarvikCalendar } from '../calendar';
import { DatePicker } from '../date-picker';
import { colors, rounded } from '../theme';
import { say } from './say';

const stay = (color: string) => ({
  customStyles: {
    container: { backgroundColor: color, borderColor: color, borderWidth: 1 },
    text: { color: colors.WHITE },
  },
});

export function DateSection() {
  const [birth, setBirth] = useState(Date.UTC(1990, 0, 31));
  const [reminder, setReminder] = useState<number>();
  return (
    <>
      <DatePicker
        title={say('تاريخ الميلاد', 'Date of birth')}
        value={birth}
        onChangeValue={(_, instant) => setBirth(instant)}
        showHijriOption
        hijriText={say('هجري', 'Hijri')}
      />
      <DatePicker
        title={say('موعد التذكير', 'Reminder')}
        placeholder={say('اختر الموعد', 'Choose a time')}
        value={reminder}
        onChangeValue={(_, instant) => setReminder(instant)}
        showTimePicker
      />
      <DatePicker
        placeholder={say('اختر التاريخ', 'Choose a date')}
        errorMessage={say('التاريخ مطلوب', 'A date is required')}
      />
      <DatePicker title={say('غير متاح', 'Disabled')} value={Date.UTC(2024, 2, 5)} disabled />
      <TarvikCalendar
        locale={say('ar', 'en')}
        initialDate="2024-03-01"
        minDate="2024-03-03"
        enableSwipeMonths
        markingType="custom"
        style={rounded.sm}
        markedDates={{
          '2024-03-12': stay(colors.BLUE_04),
          '2024-03-13': stay(colors.BLUE_04),
          '2024-03-14': stay(colors.BLUE_04),
          '2024-03-20': { marked: true },
        }}
      />
    </>
  );
}
