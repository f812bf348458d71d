import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  KeyboardAvoidingView,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { motionDuration, useNativeDriver } from '../motion';
import { Backdrop, Overlay } from '../overlay';
import { colors, Dimensions, shadows, step } from '../theme';

export interface TarvikModalProps {
  visible: boolean;
  /** Whether the backdrop and the back key ask to close. */
  dismissable?: boolean;
  onDismiss?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** What a screen reader calls it. */
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
}

// Stays drawn until it has slid out.
function useSlide(visible: boolean) {
  const [isDrawn, setIsDrawn] = useState(visible);
  const shown = useRef(new Animated.Value(0)).current;
  if (visible && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    const run = Animated.timing(shown, {
      toValue: visible ? 1 : 0,
      duration: motionDuration(visible ? 280 : 200),
      easing: visible ? Easing.out(Easing.cubic) : Easing.in(Easing.cubic),
      useNativeDriver,
    });
    run.start(({ finished }) => {
      if (finished && !visible) setIsDrawn(false);
    });
    return () => run.stop();
  }, [visible, shown]);

  return { isDrawn, shown };
}

export function TarvikModal({
  visible,
  dismissable,
  onDismiss,
  containerStyle,
  accessibilityLabel,
  testID,
  children,
}: TarvikModalProps) {
  const { isDrawn, shown } = useSlide(visible);
  if (!isDrawn) return null;

  const requestClose = () => {
    if (visible && dismissable) onDismiss?.();
  };
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [Dimensions.deviceHeight, 0] });

  return (
    <Overlay
      onRequestClose={requestClose}
      onCalledAway={() => onDismiss?.()}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
    >
      <Backdrop
        onPress={requestClose}
        style={[styles.backdrop, { opacity: Animated.multiply(shown, 0.5) }]}
      />
      <KeyboardAvoidingView behavior="padding" style={styles.middle}>
        <Animated.View
          accessibilityViewIsModal
          style={[
            styles.box,
            containerStyle,
            { transform: [{ translateY }], pointerEvents: visible ? 'auto' : 'none' },
          ]}
        >
          {children}
        </Animated.View>
      </KeyboardAvoidingView>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.BLACK },
  middle: { alignItems: 'center', flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
  box: { backgroundColor: colors.WHITE, borderRadius: 3, padding: step(5), width: 280, ...shadows.sm },
});
