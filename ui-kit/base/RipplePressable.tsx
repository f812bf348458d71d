import type { Ref } from 'react';
import type { PressableProps, View } from 'react-native';
import { Pressable } from './Pressable';

export interface RipplePressableProps extends PressableProps {
  ref?: Ref<View>;
  rippleColor: string;
  /** Shows the ripple above the content instead of below. */
  rippleForeground?: boolean;
}

/** Pressable with a ripple inside its bounds. Shows no ripple while disabled. */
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
