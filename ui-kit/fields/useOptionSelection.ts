import isEqual from 'fast-deep-equal';
import { useMemo, useState } from 'react';
import { type FieldItems, type FieldOption, findValueIndex, normalizeOptions } from './options';

/**
 * Holds the selected index of a field with options. The index changes immediately when the user selects an
 * option, and when `value` or `items` change. A new array with the same options changes nothing. Selecting -1
 * clears the selection without calling `onChange`.
 */
export function useOptionSelection(
  items: FieldItems,
  value: FieldOption['value'] | undefined,
  onChange: ((option: FieldOption) => void) | undefined,
) {
  const normalizedItems = useMemo(() => normalizeOptions(items), [items]);
  const [source, setSource] = useState({ value, options: normalizedItems });
  const [selectedIndex, setSelectedIndex] = useState(() => findValueIndex(value, normalizedItems));

  const options = isEqual(normalizedItems, source.options) ? source.options : normalizedItems;
  if (source.value !== value || source.options !== options) {
    setSource({ value, options });
    setSelectedIndex(findValueIndex(value, options));
  }

  function selectIndex(index: number) {
    setSelectedIndex(index);
    const option = options[index];
    if (option) onChange?.(option);
  }
  return { options, selectedIndex, selectIndex };
}
