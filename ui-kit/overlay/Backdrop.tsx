import { Animated, StyleSheet, type ViewProps } from 'react-native';
import { isStrayTap } from '../base';

const BACKDROP = 'backdrop';

interface BackdropProps {
  onPress?: () => void;
  style?: Animated.WithAnimatedValue<ViewProps['style']>;
}

/** Takes a tap but never the focus: the keyboard has Escape, a screen reader the back key. */
export function Backdrop({ onPress, style }: BackdropProps) {
  return (
    <Animated.View
      onStartShouldSetResponder={() => true}
      onResponderRelease={(event) => {
        if (!isStrayTap(event, BACKDROP)) onPress?.();
      }}
      style={[StyleSheet.absoluteFill, style]}
    />
  );
}
