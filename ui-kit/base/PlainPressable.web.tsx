import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { Pressable, StyleSheet, type View, type ViewStyle } from 'react-native';
import { useIsLocked } from './lock';
import type { PlainPressableProps } from './PlainPressable';

const atRest = { pressed: false, hovered: false };
const deaf = {
  onPress: undefined,
  onPressIn: undefined,
  onPressOut: undefined,
  onLongPress: undefined,
  tabIndex: -1,
} as const;

/** A browser takes the focus from a disabled button. This one only says that it is, and does nothing. */
export function PlainPressable({ ref, disabled, ...props }: PlainPressableProps) {
  const isDisabled = useIsLocked() || Boolean(disabled);
  const isDeaf = isDisabled && (props.role ?? props.accessibilityRole) === 'button';
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => view.current as View, []);
  useLayoutEffect(() => {
    if (!isDeaf) return undefined;
    const button = view.current as unknown as HTMLElement;
    button.ariaDisabled = 'true';
    return () => {
      button.ariaDisabled = null;
    };
  }, [isDeaf]);

  if (!isDeaf) return <Pressable {...props} ref={view} disabled={isDisabled} />;
  const { style, children } = props;
  return (
    <Pressable
      {...props}
      {...deaf}
      ref={view}
      style={[typeof style === 'function' ? style(atRest) : style, styles.deaf]}
    >
      {typeof children === 'function' ? children(atRest) : children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ deaf: { cursor: 'auto' } as ViewStyle });
