import { appConfig } from '@/app/core/config';
import type { SearchField } from '@/app/domain';
import type { FilterValue } from '@/app/state';
import {
  NumberRangeTextInput,
  TarvikButtonsGroup,
  TarvikDropdown,
  TarvikSwitch,
  TarvikTagsGroup,
} from '@/ui-kit';

interface SearchFieldInputProps {
  field: SearchField;
  title?: string;
  value: FilterValue;
  /**
   * Called with the new value: a boolean for a switch, `[min, max]` for a range, or the index of the chosen
   * option. The index is null if the user deselects the option.
   */
  onChange: (value: FilterValue) => void;
}

export function SearchFieldInput({
  field,
  title = field.name?.[appConfig.lang],
  value,
  onChange,
}: SearchFieldInputProps) {
  if (field.type === 'radio') {
    return <TarvikSwitch title={title ?? ''} value={Boolean(value)} onValueChange={onChange} />;
  }

  if (field.type === 'two-input-range') {
    const [from, to] = field.fields[appConfig.lang];
    const [minValue, maxValue] = Array.isArray(value) ? value : [];
    return (
      <NumberRangeTextInput
        title={title}
        minValue={minValue}
        maxValue={maxValue}
        minPlaceholder={from?.placeholder}
        maxPlaceholder={to?.placeholder}
        onValueChange={({ min, max }) => onChange([min ?? null, max ?? null])}
      />
    );
  }

  const items = field.choices[appConfig.lang].map((choice, index) => ({ label: choice.value, value: index }));
  const index = typeof value === 'number' ? value : null;
  const choose = (option: { value: string | number | null }) => onChange(option.value);

  if (field.type === 'tags') {
    return <TarvikTagsGroup title={title} items={items} value={index} onChangeSelection={choose} />;
  }
  if (field.type === 'taps') {
    return (
      <TarvikButtonsGroup title={title} items={items} value={index} togglable onChangeSelection={choose} />
    );
  }
  return <TarvikDropdown title={title} items={items} value={index ?? 0} onChangeValue={choose} />;
}
