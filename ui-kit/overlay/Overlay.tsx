import type { ReactNode } from 'react';
import { Modal } from 'react-native';

export interface OverlayProps {
  /** Asked by the back key, and by Escape in a browser. */
  onRequestClose: () => void;
  animationType?: 'none' | 'fade';
  accessibilityLabel?: string;
  testID?: string;
  children: ReactNode;
}

/** A layer over everything, for as long as it is drawn. It keeps the back key to itself. */
export function Overlay({ animationType = 'none', ...props }: OverlayProps) {
  return (
    <Modal
      {...props}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={animationType}
    />
  );
}
