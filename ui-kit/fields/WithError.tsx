import { type ReactNode, useContext, useId } from 'react';
import { FieldErrorContext } from './fieldError';
import { shouldShowError } from './shouldShowError';
import { type ErrorMessageProps, TarvikFieldErrorMessage } from './TarvikFieldErrorMessage';

/**
 * Shows an error message below a control or a row of controls, and links the message to the control for
 * screen readers. To show the message elsewhere, omit `errorMessage` and add a `TarvikFieldErrorMessage` to
 * the children.
 */
export function WithError({ children, ...error }: ErrorMessageProps & { children: ReactNode }) {
  const id = useId();
  const message = shouldShowError(error) ? error.errorMessage : undefined;
  const outerError = useContext(FieldErrorContext);
  return (
    <FieldErrorContext value={{ id, message, outerError }}>
      {children}
      <TarvikFieldErrorMessage {...error} />
    </FieldErrorContext>
  );
}
