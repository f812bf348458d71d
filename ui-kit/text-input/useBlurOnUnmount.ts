import { type RefObject, useLayoutEffect } from 'react';
import type { TextInput } from 'react-native';

/**
 * Takes the focus from a text field that is about to be removed. Android would move the focus to another
 * field, which would then get the text that the user types next. React Native's own `blur` comes too late.
 */
export function useBlurOnUnmount(input: RefObject<TextInput | null>) {
  useLayoutEffect(() => {
    const mounted = input.current;
    return () => {
      if (mounted?.isFocused()) mounted.blur();
    };
  }, [input]);
}
