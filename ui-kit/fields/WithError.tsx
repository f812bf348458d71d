import { type ReactNode, useContext, useId } from 'react';
import { FieldErrorContext } from './fieldError';
import { shouldShowError } from './shouldShowError';
import { type ErrorMessageProps, TarvikFieldErrorMessage } from './TarvikFieldErrorMessage';

interface WithErrorProps extends ErrorMessageProps {
  children: ReactNode;
}

/**
 * Links an error message to the controls inside, for screen readers. Use this instead of `WithError` if the
 * children contain the `TarvikFieldErrorMessage`.
 */
export function FieldErrorProvider({ children, ...error }: WithErrorProps) {
  const id = useId();
  const outerError = useContext(FieldErrorContext);
  const message = shouldShowError(error) ? error.errorMessage : undefined;
  // A field without an error has that of the row which contains the field.
  return (
    <FieldErrorContext value={message ? { id, message } : (outerError ?? { id })}>
      {children}
    </FieldErrorContext>
  );
}

/** Shows an error message below a control or a row of controls. */
export const WithError = ({ children, ...error }: WithErrorProps) => (
  <FieldErrorProvider {...error}>
    {children}
    <TarvikFieldErrorMessage {...error} />
  </FieldErrorProvider>
);
