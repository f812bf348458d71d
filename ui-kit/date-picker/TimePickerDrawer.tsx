import { dateToUtc } from '../fields';
import { hours, meridiems, minutes } from './choices';
import { useHeldDate } from './useHeldDate';
import { WheelsDrawer, type WheelsDrawerProps } from './WheelsDrawer';

interface TimePickerDrawerProps extends Omit<WheelsDrawerProps, 'onConfirm' | 'wheels'> {
  value: number;
  onChangeValue: (instant: number) => void;
}

export function TimePickerDrawer({ value, onChangeValue, ...drawer }: TimePickerDrawerProps) {
  const [held, change] = useHeldDate(value, 'gregorian');
  const { year, month, date, hour, minute, ampm } = held;
  return (
    <WheelsDrawer
      {...drawer}
      onConfirm={() => onChangeValue(dateToUtc(year, month, date, 'gregorian', hour, minute, ampm))}
      wheels={[
        { part: 'hour', items: hours, value: hour, onChange: (value) => change({ hour: value }) },
        { part: 'minute', items: minutes, value: minute, onChange: (value) => change({ minute: value }) },
        {
          part: 'meridiem',
          items: meridiems,
          value: ampm === 'AM' ? 0 : 12,
          onChange: (value) => change({ ampm: value === 0 ? 'AM' : 'PM' }),
        },
      ]}
    />
  );
}
