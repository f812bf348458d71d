import { createContext, useContext } from 'react';

interface FieldError {
  id: string;
  message?: string;
}

export const FieldErrorContext = createContext<FieldError | undefined>(undefined);

/** Returns props for a control, so that screen readers also read the error message of its field. */
export function useErrorAccessibilityProps(): { accessibilityHint?: string } {
  const error = useContext(FieldErrorContext);
  // Only used in browsers. Set even while there is no error, because forms search for this attribute to find
  // the control that they should focus.
  const describedBy: object = { 'aria-describedby': error?.id };
  return { ...describedBy, accessibilityHint: error?.message };
}
