import { type ReactNode, type RefObject, useState } from 'react';
import { Modal, type ModalProps, StyleSheet, View } from 'react-native';
import { TarvikToastProvider } from '../toasts';
import { useLayer } from './useLayer';

export interface OverlayProps {
  /** Asked by the back key. */
  onRequestClose: () => void;
  /** Asked by Escape in a browser, where that means something else. */
  onEscape?: () => void;
  /** The user was called away from the screen: nobody is asked any more. */
  onCalledAway: () => void;
  accessibilityLabel?: string;
  testID?: string;
  /** What a toast keeps clear of. */
  sheet?: RefObject<View | null>;
  children: ReactNode;
}

// Android closes the window of a covered screen's modal, keeps what is in it, and opens the window
// again with the next changed property only. This one means nothing to it.
const openings: ModalProps['supportedOrientations'][] = [['portrait'], ['landscape']];

function useOpenAnimation(isCovered: boolean) {
  const [state, setState] = useState({ isCovered, opening: 0 });
  if (state.isCovered !== isCovered) {
    setState({ isCovered, opening: isCovered ? state.opening : 1 - state.opening });
  }
  return openings[state.opening];
}

/**
 * A layer over everything, for as long as it is drawn and its screen is on top. It keeps the back
 * key to itself.
 */
export function Overlay({ onRequestClose, onCalledAway, sheet, children, ...props }: OverlayProps) {
  const { isCovered, isDrawn } = useLayer(onCalledAway);
  const opening = useOpenAnimation(isCovered);
  if (!isDrawn) return null;
  return (
    <Modal
      {...props}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      supportedOrientations={opening}
      onRequestClose={() => {
        if (!isCovered) onRequestClose();
      }}
    >
      {/* The window stays until the other page has slid in. */}
      <View style={[styles.whole, isCovered && styles.unseen]}>
        {children}
        {!isCovered && <TarvikToastProvider sheet={sheet} />}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 }, unseen: { opacity: 0 } });
