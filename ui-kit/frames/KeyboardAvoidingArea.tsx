import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, type StyleProp, View, type ViewStyle } from 'react-native';
import { getWindowScale } from '@/platform/window';

interface KeyboardAvoidingAreaProps {
  style?: StyleProp<ViewStyle>;
  /** Height of the empty space below the children, which the keyboard may cover. */
  bottomSpace?: number;
  children?: ReactNode;
}

/**
 * Keeps its children above the keyboard, wherever the view is on the screen. React Native's
 * `KeyboardAvoidingView` only knows its position inside its parent.
 */
export function KeyboardAvoidingArea({ style, bottomSpace = 0, children }: KeyboardAvoidingAreaProps) {
  const container = useRef<View>(null);
  const [coveredHeight, setCoveredHeight] = useState(0);
  const [updateCoveredHeight] = useState(() => () => {
    const keyboard = Keyboard.isVisible() ? Keyboard.metrics() : undefined;
    if (!keyboard) setCoveredHeight(0);
    else if (container.current) {
      container.current.measureInWindow((_x, top, _width, height) =>
        setCoveredHeight(Math.max(0, top + height - keyboard.screenY) / getWindowScale()),
      );
    }
  });

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', updateCoveredHeight),
      Keyboard.addListener('keyboardDidHide', updateCoveredHeight),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [updateCoveredHeight]);

  return (
    <View
      ref={container}
      onLayout={updateCoveredHeight}
      style={[style, coveredHeight > bottomSpace && { paddingBottom: coveredHeight - bottomSpace }]}
    >
      {children}
    </View>
  );
}
