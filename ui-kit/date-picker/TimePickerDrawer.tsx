import { dateToUtc } from '../fields';
import { hours, meridiems, minutes } from './choices';
import { useSelectedDate } from './useSelectedDate';
import { WheelsDrawer, type WheelsDrawerProps } from './WheelsDrawer';

interface TimePickerDrawerProps extends Omit<WheelsDrawerProps, 'onConfirm' | 'wheels'> {
  value: number;
  onChangeValue: (timestamp: number) => void;
}

export function TimePickerDrawer({ value, onChangeValue, ...drawer }: TimePickerDrawerProps) {
  const [selected, updateSelected] = useSelectedDate(value, 'gregorian');
  const { year, month, date, hour, minute, ampm } = selected;
  return (
    <WheelsDrawer
      {...drawer}
      onConfirm={() => onChangeValue(dateToUtc(year, month, date, 'gregorian', hour, minute, ampm))}
      wheels={[
        { part: 'hour', items: hours, value: hour, onChange: (value) => updateSelected({ hour: value }) },
        {
          part: 'minute',
          items: minutes,
          value: minute,
          onChange: (value) => updateSelected({ minute: value }),
        },
        {
          part: 'meridiem',
          items: meridiems,
          value: ampm === 'AM' ? 0 : 12,
          onChange: (value) => updateSelected({ ampm: value === 0 ? 'AM' : 'PM' }),
        },
      ]}
    />
  );
}
