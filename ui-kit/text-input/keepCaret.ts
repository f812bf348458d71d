import type { TextInputChangeEvent } from 'react-native';

/** Android keeps the caret in its place by itself. */
export function keepCaret(_event: TextInputChangeEvent) {}
