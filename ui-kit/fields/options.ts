export interface FieldOption<V extends string | number | null = string | number | null> {
  label: string;
  value: V;
}

export type FieldItems = readonly FieldOption[] | readonly string[];

export function clampNumber(value: number, min?: number | null, max?: number | null): number {
  if (min != null && value < min) return min;
  if (max != null && value > max) return max;
  return value;
}

export function normalizeOptions(items: FieldItems): readonly FieldOption[] {
  if (typeof items[0] !== 'string') return items as readonly FieldOption[];
  return (items as readonly string[]).map((text) => ({ label: text, value: text }));
}

export function getOptionLabel(option: FieldOption | string): string {
  return typeof option === 'string' ? option : option.label;
}

export function getOptionValue(index: number, options: readonly FieldOption[]): FieldOption | undefined {
  return options[clampNumber(index, 0, options.length - 1)];
}

export function getOptionValues(indexes: readonly number[], options: readonly FieldOption[]): FieldOption[] {
  return [...new Set(indexes)].flatMap((index) => options[index] ?? []);
}

export function findOptionFromValue(
  value: FieldOption['value'] | undefined,
  options: readonly FieldOption[],
): FieldOption | undefined {
  return options.find((option) => option.value === value);
}

/**
 * Returns the index of `option`, or -1 if it isn't in the list. If `option` is null or undefined, returns the
 * index of the first option.
 */
export function findOptionIndex(
  option: FieldOption | string | null | undefined,
  options: readonly FieldOption[],
): number {
  if (option == null) return options.length > 0 ? 0 : -1;
  const value = typeof option === 'string' ? option : option.value;
  return options.findIndex((candidate) => candidate.value === value);
}

export function findValueIndex(
  value: FieldOption['value'] | undefined,
  options: readonly FieldOption[],
): number {
  return value == null ? -1 : options.findIndex((option) => option.value === value);
}
