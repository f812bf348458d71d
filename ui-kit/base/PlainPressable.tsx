import type { Ref } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';
import { useIsFieldLocked } from './fieldLock';

export interface PlainPressableProps extends PressableProps {
  ref?: Ref<View>;
}

/** React Native's `Pressable`, disabled while it is inside a locked `FieldLock`. */
export function PlainPressable({ disabled, ...props }: PlainPressableProps) {
  // Never `undefined`: Android would not enable the view again, so that only its text would react.
  return <Pressable {...props} disabled={useIsFieldLocked() || Boolean(disabled)} />;
}
