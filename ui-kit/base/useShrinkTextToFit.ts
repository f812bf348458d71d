import type { ReactNode, Ref } from 'react';
import type { Text, TextStyle } from 'react-native';

/** Does nothing: Android shrinks texts by itself if `adjustsFontSizeToFit` is set. */
export function useShrinkTextToFit(_enabled: boolean, _content: ReactNode): Ref<Text> | undefined {
  return undefined;
}

export const clipOnlySideways: TextStyle = {};
