import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFontScale } from '@/platform/window';
import { TarvikText } from '../base';
import { TarvikCheckbox } from '../choice';
import {
  type CalendarName,
  type FieldProps,
  formatUtcToDate,
  PickerBox,
  TarvikFieldTitle,
  WithError,
} from '../fields';
import { kitText } from '../handle';
import { step } from '../theme';
import { DatePickerDrawer } from './DatePickerDrawer';
import { TimePickerDrawer } from './TimePickerDrawer';

interface DatePickerProps extends FieldProps {
  /** Milliseconds since 1970. 0 or undefined means that no date is selected. */
  value?: number;
  onChangeValue?: (calendar: CalendarName, timestamp: number) => void;
  type?: CalendarName;
  showHijriOption?: boolean;
  hijriText?: string;
  showTimePicker?: boolean;
  placeholder?: string;
  minDate?: number;
  maxDate?: number;
  testID?: string;
}

function toText(value: number, calendar: CalendarName, withTime?: boolean): string {
  const { year, month, date, hour, minute, ampm } = formatUtcToDate(value, calendar);
  const day = `${date} / ${month + 1} / ${year}`;
  if (!withTime) return day;
  const [hours, minutes] = [hour, minute].map((part) => String(part).padStart(2, '0'));
  return `${day} ${hours}:${minutes} ${ampm}`;
}

export function DatePicker({
  value,
  onChangeValue,
  type = 'gregorian',
  showHijriOption,
  hijriText = kitText('hijri'),
  showTimePicker,
  placeholder,
  minDate,
  maxDate,
  containerStyle,
  testID,
  ...field
}: DatePickerProps) {
  const [isHijri, setIsHijri] = useState(false);
  const [isDateOpen, setIsDateOpen] = useState(false);
  const [confirmedDate, setConfirmedDate] = useState<number>();

  const calendar = isHijri ? 'hijri' : type;
  const drawerTitle = field.title || kitText('calendar');

  return (
    <View style={containerStyle}>
      <View style={styles.titleRow}>
        <View style={styles.title}>
          <TarvikFieldTitle {...field} />
        </View>
        {showHijriOption ? (
          <View style={styles.hijri}>
            <TarvikCheckbox
              value={isHijri}
              onValueChange={setIsHijri}
              disabled={field.disabled}
              containerStyle={styles.boxAfterText}
            >
              <View style={styles.besideBox}>
                <TarvikText>{hijriText}</TarvikText>
              </View>
            </TarvikCheckbox>
          </View>
        ) : null}
      </View>
      <WithError {...field}>
        <PickerBox
          {...field}
          testID={testID}
          text={value ? toText(value, isHijri ? 'hijri' : 'gregorian', showTimePicker) : undefined}
          placeholder={placeholder}
          icon={CalendarDays}
          isOpen={isDateOpen}
          onPress={() => setIsDateOpen(true)}
        />
      </WithError>

      <DatePickerDrawer
        // Resets the selection in the drawer when the calendar changes.
        key={calendar}
        type={calendar}
        title={drawerTitle}
        visible={isDateOpen}
        onDismiss={() => setIsDateOpen(false)}
        value={value}
        minDate={minDate}
        maxDate={maxDate}
        onChangeValue={(name, timestamp) => {
          if (showTimePicker) setConfirmedDate(timestamp);
          else onChangeValue?.(name, timestamp);
        }}
      />
      {confirmedDate === undefined ? null : (
        <TimePickerDrawer
          title={drawerTitle}
          visible
          onDismiss={() => setConfirmedDate(undefined)}
          value={confirmedDate}
          onChangeValue={(timestamp) => onChangeValue?.(calendar, timestamp)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: { alignItems: 'flex-end', flexDirection: 'row' },
  title: { flex: 1 },
  hijri: { marginBottom: step(1), minWidth: 76 * getFontScale(), width: '20%' },
  boxAfterText: { flexDirection: 'row-reverse' },
  besideBox: { alignItems: 'flex-end' },
});
