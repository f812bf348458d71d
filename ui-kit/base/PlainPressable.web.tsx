import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { Pressable, StyleSheet, type View, type ViewStyle } from 'react-native';
import { useIsFieldLocked } from './fieldLock';
import type { PlainPressableProps } from './PlainPressable';

const notPressed = { pressed: false, hovered: false };
const inactiveProps = {
  onPress: undefined,
  onPressIn: undefined,
  onPressOut: undefined,
  onLongPress: undefined,
  tabIndex: -1,
} as const;

/**
 * `Pressable` for browsers that keeps the focus while a button is disabled. Browsers take the focus away from
 * a disabled button, so the button is only marked as `aria-disabled` and ignores presses.
 */
export function PlainPressable({ ref, disabled, ...props }: PlainPressableProps) {
  const isDisabled = useIsFieldLocked() || Boolean(disabled);
  const isInactiveButton = isDisabled && (props.role ?? props.accessibilityRole) === 'button';
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => view.current as View, []);
  useLayoutEffect(() => {
    if (!isInactiveButton) return undefined;
    const button = view.current as unknown as HTMLElement;
    button.ariaDisabled = 'true';
    return () => {
      button.ariaDisabled = null;
    };
  }, [isInactiveButton]);

  if (!isInactiveButton) return <Pressable {...props} ref={view} disabled={isDisabled} />;
  const { style, children } = props;
  return (
    <Pressable
      {...props}
      {...inactiveProps}
      ref={view}
      style={[typeof style === 'function' ? style(notPressed) : style, styles.inactive]}
    >
      {typeof children === 'function' ? children(notPressed) : children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ inactive: { cursor: 'auto' } as ViewStyle });
