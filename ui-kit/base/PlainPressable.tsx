import type { Ref } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';
import { useIsFieldLocked } from './fieldLock';

export interface PlainPressableProps extends PressableProps {
  ref?: Ref<View>;
}

/** React Native's `Pressable`, disabled while it is inside a locked `FieldLock`. */
export function PlainPressable({ disabled, ...props }: PlainPressableProps) {
  return <Pressable {...props} disabled={useIsFieldLocked() || disabled} />;
}
