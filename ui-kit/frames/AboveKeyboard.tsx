import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, type StyleProp, View, type ViewStyle } from 'react-native';

interface AboveKeyboardProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Its children end where the keyboard begins, wherever it stands in the window: the library's own view
 * of this kind knows its place in its parent alone.
 */
export function AboveKeyboard({ style, children }: AboveKeyboardProps) {
  const frame = useRef<View>(null);
  const [covered, setCovered] = useState(0);
  const [follow] = useState(() => () => {
    const keyboard = Keyboard.isVisible() ? Keyboard.metrics() : undefined;
    if (!keyboard) setCovered(0);
    else if (frame.current) {
      frame.current.measureInWindow((_x, top, _width, height) =>
        setCovered(Math.max(0, top + height - keyboard.screenY)),
      );
    }
  });

  useEffect(() => {
    const listeners = [
      Keyboard.addListener('keyboardDidShow', follow),
      Keyboard.addListener('keyboardDidHide', follow),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [follow]);

  return (
    <View ref={frame} onLayout={follow} style={[style, covered > 0 && { paddingBottom: covered }]}>
      {children}
    </View>
  );
}
