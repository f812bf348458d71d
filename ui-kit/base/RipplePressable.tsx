import type { Ref } from 'react';
import type { PressableProps, View } from 'react-native';
import { Pressable } from './Pressable';

export interface RipplePressableProps extends PressableProps {
  ref?: Ref<View>;
  rippleColor: string;
  /** Draws the ripple over the content instead of under it. */
  rippleForeground?: boolean;
}

/** A pressable with a bounded press ripple; none while it is disabled. */
export function RipplePressable({ rippleColor, rippleForeground = true, ...props }: RipplePressableProps) {
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      android_ripple={
        props.disabled ? null : { color: rippleColor, borderless: false, foreground: rippleForeground }
      }
    />
  );
}
