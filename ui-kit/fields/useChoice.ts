import { useMemo, useState } from 'react';
import { type FieldItems, type FieldOption, findValueIndex, normalizeOptions } from './options';

function areSame(some: readonly FieldOption[], others: readonly FieldOption[]): boolean {
  return (
    some.length === others.length &&
    some.every(({ label, value }, index) => {
      const other = others[index];
      return other?.label === label && other.value === value;
    })
  );
}

/**
 * The chosen index moves at once with a press and follows the value and the
 * options from outside. A new list that says the same as the old one changes
 * nothing. Choosing -1 clears the choice and reports nothing.
 */
export function useChoice(
  items: FieldItems,
  value: FieldOption['value'] | undefined,
  onChange: ((option: FieldOption) => void) | undefined,
) {
  const given = useMemo(() => normalizeOptions(items), [items]);
  const [source, setSource] = useState({ value, options: given });
  const [chosen, setChosen] = useState(() => findValueIndex(value, given));

  const options = areSame(given, source.options) ? source.options : given;
  if (source.value !== value || source.options !== options) {
    setSource({ value, options });
    setChosen(findValueIndex(value, options));
  }

  function choose(index: number) {
    setChosen(index);
    const option = options[index];
    if (option) onChange?.(option);
  }
  return { options, chosen, choose };
}
