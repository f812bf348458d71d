import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Pressable } from './Pressable';
import type { RipplePressableProps } from './RipplePressable';

interface BrowserState {
  pressed: boolean;
  hovered?: boolean;
}

/**
 * Pressable that colors its whole surface while pressed, and lightly on hover. Browsers have no ripple
 * effect.
 */
export function RipplePressable({
  rippleColor,
  rippleForeground = true,
  children,
  style,
  ...props
}: RipplePressableProps) {
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      style={(state) => [styles.base, typeof style === 'function' ? style(state) : style]}
    >
      {(state) => {
        const { pressed, hovered } = state as BrowserState;
        const shade = (
          <View
            key="shade"
            style={[styles.shade, { backgroundColor: rippleColor, opacity: pressed ? 1 : hovered ? 0.4 : 0 }]}
          />
        );
        return (
          <>
            {rippleForeground ? null : shade}
            {typeof children === 'function' ? children(state) : children}
            {rippleForeground ? shade : null}
          </>
        );
      }}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  base: { position: 'relative' },
  shade: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    pointerEvents: 'none',
    transitionProperty: 'opacity',
    transitionDuration: '120ms',
  } as ViewStyle,
});
