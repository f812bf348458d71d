import { Animated, StyleSheet, type ViewProps } from 'react-native';
import { isTapMeantForPreviousButton } from '../base';

const BACKDROP = 'backdrop';

interface BackdropProps {
  onPress?: () => void;
  style?: Animated.WithAnimatedValue<ViewProps['style']>;
}

/**
 * Area behind a modal or drawer. Pressing the area closes the modal or drawer. Can't be focused: keyboard
 * users press Escape instead, and screen reader users the back button.
 */
export function Backdrop({ onPress, style }: BackdropProps) {
  return (
    <Animated.View
      onStartShouldSetResponder={() => true}
      onResponderRelease={(event) => {
        if (!isTapMeantForPreviousButton(event, BACKDROP)) onPress?.();
      }}
      style={[StyleSheet.absoluteFill, style]}
    />
  );
}
