export { extractDigits, normalizeNumberInput, toLatinDigits } from './digits';
export { InternalTextInput } from './InternalTextInput';
export type { TextMask } from './mask';
export { NumberRangeTextInput } from './NumberRangeTextInput';
export { openKeyboard } from './openKeyboard';
export { TarvikTextArea } from './TarvikTextArea';
export { TarvikTextInput, type TarvikTextInputProps } from './TarvikTextInput';
export { useBlurOnUnmount } from './useBlurOnUnmount';
