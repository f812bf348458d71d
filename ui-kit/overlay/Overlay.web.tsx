import { useEffect, useLayoutEffect, useRef } from 'react';
import { Modal } from 'react-native';
import { onHardwareBack } from '@/platform/back';
import { motionDuration } from '../motion';
import type { OverlayProps } from './Overlay';

// What was drawn is gone at once; a picture of it fades away in its place.
function fadeOut(layer: HTMLElement) {
  const picture = layer.cloneNode(true) as HTMLElement;
  picture.inert = true;
  picture.style.zIndex = '9998';
  document.body.append(picture);
  picture.animate([{ opacity: 1 }, { opacity: 0 }], {
    duration: motionDuration(160),
    easing: 'ease-in',
  }).onfinish = () => picture.remove();
}

export function Overlay({
  onRequestClose,
  animationType = 'none',
  accessibilityLabel,
  testID,
  children,
}: OverlayProps) {
  const layer = useRef<Modal>(null);
  const requestClose = useRef(onRequestClose);
  requestClose.current = onRequestClose;

  useEffect(
    () =>
      onHardwareBack(() => {
        requestClose.current();
        return true;
      }),
    [],
  );

  useLayoutEffect(() => {
    const element = layer.current as unknown as HTMLElement | null;
    return () => {
      if (element && animationType === 'fade') fadeOut(element);
    };
  }, [animationType]);

  return (
    <Modal
      ref={layer}
      transparent
      animationType={animationType}
      onRequestClose={onRequestClose}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
    >
      {children}
    </Modal>
  );
}
