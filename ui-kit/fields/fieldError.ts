import { createContext, useContext } from 'react';
import { shouldShowError } from './shouldShowError';
import type { FieldProps } from './types';

interface FieldError {
  id: string;
  message?: string;
  /** Error of the row that contains the field. */
  outerError?: FieldError;
}

export const FieldErrorContext = createContext<FieldError | undefined>(undefined);

/**
 * Returns props that make screen readers read the error message of a control. If the control has no error,
 * they read the error message of the row that contains the control.
 */
export function useErrorAccessibilityProps(field: FieldProps = {}): { accessibilityHint?: string } {
  const closestError = useContext(FieldErrorContext);
  const hasError = shouldShowError(field);
  const error = hasError ? closestError : (closestError?.outerError ?? closestError);
  // Only used in browsers. Set even while there is no error, because forms search for this attribute to find
  // the control that they should focus.
  const describedBy: object = { 'aria-describedby': error?.id };
  return { ...describedBy, accessibilityHint: hasError ? field.errorMessage : error?.message };
}
