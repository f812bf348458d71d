import CalendarDays from 'lucide-react-native/icons/calendar-days';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseTarvikPressable, IconTranslatorComponent, TarvikText } from '../base';
import { TarvikCheckbox } from '../choice';
import {
  type CalendarName,
  type FieldProps,
  formatUtcToDate,
  shouldShowError,
  TarvikFieldErrorMessage,
  TarvikFieldTitle,
} from '../fields';
import { colors, Dimensions, getBackgroundColor, radius, step, transparentColor } from '../theme';
import { DatePickerDrawer } from './DatePickerDrawer';
import { TimePickerDrawer } from './TimePickerDrawer';

interface DatePickerProps extends FieldProps {
  /** Milliseconds since 1970; none or 0 is no date. */
  value?: number;
  onChangeValue?: (calendar: CalendarName, instant: number) => void;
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
  hijriText = 'هجري',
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

  const { title, disabled, background } = field;
  const calendar = isHijri ? 'hijri' : type;
  const drawerTitle = title || 'التقويم';
  const text = value ? toText(value, isHijri ? 'hijri' : 'gregorian', showTimePicker) : placeholder;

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
              disabled={disabled}
              containerStyle={styles.boxAfterText}
            >
              {hijriText}
            </TarvikCheckbox>
          </View>
        ) : null}
      </View>
      <BaseTarvikPressable
        testID={testID}
        accessibilityRole="button"
        accessibilityLabel={[title, text].filter(Boolean).join(', ')}
        aria-expanded={isDateOpen}
        disabled={disabled}
        onPress={() => setIsDateOpen(true)}
        rippleColor={transparentColor(colors.PRIMARY, 0.2)}
        containerStyle={[
          styles.box,
          getBackgroundColor(background),
          shouldShowError(field) && styles.withError,
          disabled && styles.disabled,
        ]}
        style={styles.row}
      >
        <TarvikText
          type="button"
          fontWeight="light"
          color={value ? colors.GRAY_05 : colors.GRAY_03}
          customStyle={styles.text}
        >
          {text}
        </TarvikText>
        <IconTranslatorComponent icon={CalendarDays} size={24} color={colors.PRIMARY} />
      </BaseTarvikPressable>
      <TarvikFieldErrorMessage {...field} />

      <DatePickerDrawer
        // The held choice belongs to one calendar.
        key={calendar}
        type={calendar}
        title={drawerTitle}
        visible={isDateOpen}
        onDismiss={() => setIsDateOpen(false)}
        value={value}
        minDate={minDate}
        maxDate={maxDate}
        onChangeValue={(name, instant) => {
          if (showTimePicker) setConfirmedDate(instant);
          else onChangeValue?.(name, instant);
        }}
      />
      {confirmedDate === undefined ? null : (
        <TimePickerDrawer
          title={drawerTitle}
          visible
          onDismiss={() => setConfirmedDate(undefined)}
          value={confirmedDate}
          onChangeValue={(instant) => onChangeValue?.(calendar, instant)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: { alignItems: 'center', flexDirection: 'row' },
  title: { flex: 1 },
  hijri: { marginBottom: step(1), minWidth: 76, width: '20%' },
  boxAfterText: { flexDirection: 'row-reverse' },
  box: {
    borderColor: colors.GRAY_02,
    borderRadius: radius.sm,
    borderWidth: 1,
    height: Dimensions.fieldHeight,
  },
  withError: { borderColor: colors.RED_05 },
  disabled: { opacity: 0.5 },
  row: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: step(3),
  },
  text: { flex: 1, paddingHorizontal: step(1) },
});
