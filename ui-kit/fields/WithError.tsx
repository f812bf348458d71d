import { createContext, type ReactNode, useContext, useId } from 'react';
import { shouldShowError } from './shouldShowError';
import type { FieldProps } from './types';

const ErrorId = createContext<string | undefined>(undefined);

/** Stands around a control and the message below it. */
export const WithError = ({ children }: { children: ReactNode }) => (
  <ErrorId value={useId()}>{children}</ErrorId>
);

export const useErrorId = () => useContext(ErrorId);

/** For the control: whoever comes to it hears what is wrong with it. */
export function useError(field: FieldProps): object {
  const accessibilityHint = shouldShowError(field) ? field.errorMessage : undefined;
  // The first is the browser's: a form finds the control by it before the message is there.
  return { 'aria-describedby': useErrorId(), accessibilityHint };
}
