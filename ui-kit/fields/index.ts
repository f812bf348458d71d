export * from './dates';
export * from './options';
export { SideBySideField } from './SideBySideField';
export { StackedField } from './StackedField';
export { shouldShowError } from './shouldShowError';
export { TarvikFieldErrorMessage } from './TarvikFieldErrorMessage';
export { TarvikFieldTitle } from './TarvikFieldTitle';
export type { FieldProps } from './types';
export { useChosenIndex } from './useChosenIndex';
