import type { ComponentProps } from 'react';
import { formatHour } from '@/app/components/listing';
import { strings } from '@/app/texts';
import { TarvikDropdown } from '@/ui-kit';

interface HourDropdownProps extends Omit<ComponentProps<typeof TarvikDropdown>, 'items' | 'value'> {
  value?: number | null;
  onChange: (hour: number) => void;
}

const hours = Array.from({ length: 24 }, (_, hour) => hour);

export const HourDropdown = ({ value, onChange, ...field }: HourDropdownProps) => (
  <TarvikDropdown
    placeholder={strings('choose')}
    {...field}
    items={hours.map((hour) => ({ value: hour, label: formatHour(hour) }))}
    value={value ?? undefined}
    onChangeValue={(option) => onChange(Number(option.value))}
  />
);
