import { type ReactNode, type RefObject, useState } from 'react';
import { Modal, type ModalProps, StyleSheet, View } from 'react-native';
import { FitToWindow } from '../root/FitToWindow';
import { useAppWindowInsets } from '../root/useAppWindowInsets';
import { TarvikToastProvider } from '../toasts';
import { useOverlayRenderState } from './useOverlayRenderState';

export interface OverlayProps {
  /** Called when the user presses the back button. */
  onRequestClose: () => void;
  /** Web only: called on Escape. Defaults to `onRequestClose`. */
  onEscape?: () => void;
  /**
   * Called when a link or push message takes the user to another screen. Must close the overlay without
   * asking the user.
   */
  onForcedClose: () => void;
  accessibilityLabel?: string;
  testID?: string;
  /** The sheet of a drawer. Toasts appear above the sheet, if there is room. */
  sheet?: RefObject<View | null>;
  children: ReactNode;
}

// While another screen covers a modal, Android closes the modal's window, and opens it again only after a
// prop has changed. So a prop that has no effect on Android alternates between these two values.
const reopenValues: ModalProps['supportedOrientations'][] = [['portrait'], ['landscape']];

function useReopenTrigger(isCovered: boolean) {
  const [state, setState] = useState({ isCovered, opening: 0 });
  if (state.isCovered !== isCovered) {
    setState({ isCovered, opening: isCovered ? state.opening : 1 - state.opening });
  }
  return reopenValues[state.opening];
}

/**
 * Shows its children in a modal above the current screen, and handles the back button. If another screen
 * opens on top, the modal is hidden until the user returns.
 */
export function Overlay({ onRequestClose, onForcedClose, sheet, children, ...props }: OverlayProps) {
  const { isCovered, isRendered } = useOverlayRenderState(onForcedClose);
  const reopenTrigger = useReopenTrigger(isCovered);
  const { bottom } = useAppWindowInsets();
  if (!isRendered) return null;
  return (
    <Modal
      {...props}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      supportedOrientations={reopenTrigger}
      onRequestClose={() => {
        if (!isCovered) onRequestClose();
      }}
    >
      {/* Hides the content immediately when another screen opens. The modal's window closes only after the
          transition. */}
      <View style={[styles.fill, isCovered && styles.invisible]}>
        <FitToWindow>
          {children}
          {!isCovered && <TarvikToastProvider sheet={sheet} navigationBarHeight={bottom} />}
        </FitToWindow>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, invisible: { opacity: 0 } });
