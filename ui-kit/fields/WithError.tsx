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
export function useError({ errorMessage, showErrorMessage }: FieldProps): object | undefined {
  const id = useErrorId();
  if (!errorMessage || !shouldShowError({ errorMessage, showErrorMessage })) return undefined;
  // The first is the browser's, the second Android's.
  return { 'aria-describedby': id, accessibilityHint: errorMessage };
}
