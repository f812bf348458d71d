export const noop = () => null;

export function isEmpty(value: unknown) {
  if (!value) return true;
  if (typeof value === 'string') return !value.trim();
  return typeof value === 'object' && Object.keys(value).length === 0;
}
