import type { FieldProps } from './types';

export function shouldShowError({
  errorMessage,
  showErrorMessage,
}: Pick<FieldProps, 'errorMessage' | 'showErrorMessage'>): boolean {
  if (showErrorMessage === false) return false;
  return Boolean(showErrorMessage || errorMessage);
}
