import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { KeyboardAvoidingArea } from '../frames/KeyboardAvoidingArea';
import { useSlideIn } from '../motion';
import { Backdrop, Overlay } from '../overlay';
import { colors, Dimensions, shadows, step } from '../theme';

export interface TarvikModalProps {
  visible: boolean;
  /** Whether pressing the backdrop or the back button calls `onDismiss`. */
  dismissable?: boolean;
  onDismiss?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Name of the dialog for screen readers. */
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
}

/**
 * Modal in the middle of the screen. Closes without an animation, because a modal that slides out would catch
 * presses meant for the screen below.
 */
export function TarvikModal({ visible, ...modal }: TarvikModalProps) {
  return visible ? <OpenModal {...modal} /> : null;
}

function OpenModal({
  dismissable,
  onDismiss,
  containerStyle,
  accessibilityLabel,
  testID,
  children,
}: Omit<TarvikModalProps, 'visible'>) {
  const { progress, translateY } = useSlideIn(Dimensions.deviceHeight);
  const requestClose = () => {
    if (dismissable) onDismiss?.();
  };

  return (
    <Overlay
      onRequestClose={requestClose}
      onForcedClose={() => onDismiss?.()}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
    >
      <Backdrop
        onPress={requestClose}
        style={[styles.backdrop, { opacity: Animated.multiply(progress, 0.5) }]}
      />
      <KeyboardAvoidingArea style={styles.middle}>
        <Animated.View
          accessibilityViewIsModal
          style={[styles.box, containerStyle, { transform: [{ translateY }] }]}
        >
          {children}
        </Animated.View>
      </KeyboardAvoidingArea>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.BLACK },
  middle: { alignItems: 'center', flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
  box: { backgroundColor: colors.WHITE, borderRadius: 3, padding: step(5), width: 280, ...shadows.sm },
});
