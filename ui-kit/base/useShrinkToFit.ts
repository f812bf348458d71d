import type { ReactNode, Ref } from 'react';
import type { Text, TextStyle } from 'react-native';

/** The platform does it by itself. */
export function useShrinkToFit(_enabled: boolean, _content: ReactNode): Ref<Text> | undefined {
  return undefined;
}

export const wholeLetters: TextStyle = {};
