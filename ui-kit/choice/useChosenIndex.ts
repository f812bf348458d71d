import { useMemo, useState } from 'react';
import { type FieldItems, type FieldOption, findValueIndex, normalizeOptions } from '../fields';

/** The index moves at once with a press and follows the value and the options from outside. */
export function useChosenIndex(items: FieldItems, value: FieldOption['value'] | undefined) {
  const options = useMemo(() => normalizeOptions(items), [items]);
  const [chosen, setChosen] = useState(() => findValueIndex(value, options));
  const [source, setSource] = useState({ value, options });
  if (source.value !== value || source.options !== options) {
    setSource({ value, options });
    setChosen(findValueIndex(value, options));
  }
  return { options, chosen, setChosen };
}
