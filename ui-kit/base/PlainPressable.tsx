import type { Ref } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';
import { useIsLocked } from './lock';

export interface PlainPressableProps extends PressableProps {
  ref?: Ref<View>;
}

/** The platform's, which the lock around it disables. */
export function PlainPressable({ disabled, ...props }: PlainPressableProps) {
  return <Pressable {...props} disabled={useIsLocked() || disabled} />;
}
