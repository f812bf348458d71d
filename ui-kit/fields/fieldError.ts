import { createContext, useContext } from 'react';
import { shouldShowError } from './shouldShowError';
import type { FieldProps } from './types';

interface FieldError {
  id: string;
  message?: string;
  /** That of the row in which the field stands. */
  around?: FieldError;
}

export const ErrorAround = createContext<FieldError | undefined>(undefined);

/** For the control: whoever comes to it hears what is wrong with it, or else with its row. */
export function useError(field: FieldProps = {}): { accessibilityHint?: string } {
  const own = useContext(ErrorAround);
  const hasError = shouldShowError(field);
  const error = hasError ? own : (own?.around ?? own);
  // The first is the browser's: a form finds the control by it before the message is there.
  const described: object = { 'aria-describedby': error?.id };
  return { ...described, accessibilityHint: hasError ? field.errorMessage : error?.message };
}
