import { useState } from 'react';
import { dateToUtc, formatUtcToDate } from '../fields';
import { hours, meridiems, minutes } from './choices';
import { WheelsDrawer } from './WheelsDrawer';

interface TimePickerDrawerProps {
  title: string;
  visible: boolean;
  onDismiss: () => void;
  value: number;
  onChangeValue: (instant: number) => void;
  confirmText?: string;
}

export function TimePickerDrawer({
  title,
  visible,
  onDismiss,
  value,
  onChangeValue,
  confirmText,
}: TimePickerDrawerProps) {
  const [held, setHeld] = useState(() => formatUtcToDate(value));
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setHeld(formatUtcToDate(value));
  }

  const change = (changes: Partial<typeof held>) => setHeld((current) => ({ ...current, ...changes }));

  return (
    <WheelsDrawer
      title={title}
      visible={visible}
      onDismiss={onDismiss}
      confirmText={confirmText}
      onConfirm={() => {
        const { year, month, date, hour, minute, ampm } = held;
        onChangeValue(dateToUtc(year, month, date, 'gregorian', hour, minute, ampm));
        onDismiss();
      }}
      wheels={[
        {
          part: 'hour',
          items: hours,
          value: held.hour,
          onChange: (hour) => change({ hour }),
        },
        {
          part: 'minute',
          items: minutes,
          value: held.minute,
          onChange: (minute) => change({ minute }),
        },
        {
          part: 'meridiem',
          items: meridiems,
          value: held.ampm === 'AM' ? 0 : 12,
          onChange: (meridiem) => change({ ampm: meridiem === 0 ? 'AM' : 'PM' }),
        },
      ]}
    />
  );
}
