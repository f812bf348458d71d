import { type ReactNode, useContext, useId } from 'react';
import { ErrorAround } from './fieldError';
import { shouldShowError } from './shouldShowError';
import { type ErrorMessageProps, TarvikFieldErrorMessage } from './TarvikFieldErrorMessage';

/**
 * Stands around a control, or a row of them, and tells below what is wrong. Without an error of its
 * own the message stands among the children.
 */
export function WithError({ children, ...error }: ErrorMessageProps & { children: ReactNode }) {
  const id = useId();
  const message = shouldShowError(error) ? error.errorMessage : undefined;
  const around = useContext(ErrorAround);
  return (
    <ErrorAround value={{ id, message, around }}>
      {children}
      <TarvikFieldErrorMessage {...error} />
    </ErrorAround>
  );
}
