import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AboveKeyboard } from '../frames/AboveKeyboard';
import { useSlideIn } from '../motion';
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

/** Gone at once: one that slid out would take the presses that are meant for the page below it. */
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
  const { shown, translateY } = useSlideIn(Dimensions.deviceHeight);
  const requestClose = () => {
    if (dismissable) onDismiss?.();
  };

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
      <AboveKeyboard style={styles.middle}>
        <Animated.View
          accessibilityViewIsModal
          style={[styles.box, containerStyle, { transform: [{ translateY }] }]}
        >
          {children}
        </Animated.View>
      </AboveKeyboard>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.BLACK },
  middle: { alignItems: 'center', flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
  box: { backgroundColor: colors.WHITE, borderRadius: 3, padding: step(5), width: 280, ...shadows.sm },
});
