import type { TextInputChangeEvent } from 'react-native';

/** Does nothing: Android keeps the position of the caret by itself. */
export function restoreCaret(_event: TextInputChangeEvent) {}
