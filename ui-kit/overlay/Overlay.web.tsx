import { useEffect, useLayoutEffect, useRef } from 'react';
import { Modal } from 'react-native';
import { onHardwareBack } from '@/platform/back';
import { motionDuration } from '../motion';
import type { OverlayProps } from './Overlay';
import { useLayer } from './useLayer';

// What was drawn is gone at once; a picture of it fades away in its place.
function fadeOut(layer: HTMLElement) {
  const picture = layer.cloneNode(true) as HTMLElement;
  picture.inert = true;
  // Not everything that reads a page goes by `inert`.
  picture.ariaHidden = 'true';
  picture.style.zIndex = '9998';
  document.body.append(picture);
  picture.animate([{ opacity: 1 }, { opacity: 0 }], {
    duration: motionDuration(160),
    easing: 'ease-in',
  }).onfinish = () => picture.remove();
}

// The portal's own element: the marks that hold the focus stand beside the layer.
function portalOf(layer: HTMLElement) {
  let element = layer;
  while (element.parentElement && element.parentElement !== document.body) element = element.parentElement;
  return element;
}

export function Overlay({
  onRequestClose,
  onCalledAway,
  accessibilityLabel,
  testID,
  children,
}: OverlayProps) {
  const layer = useRef<Modal>(null);
  const requestClose = useRef(onRequestClose);
  requestClose.current = onRequestClose;
  const { isCovered, isDrawn } = useLayer(onCalledAway);
  const isSeen = isDrawn && !isCovered;

  useEffect(() => {
    if (!isSeen) return undefined;
    return onHardwareBack(() => {
      requestClose.current();
      return true;
    });
  }, [isSeen]);

  useLayoutEffect(() => {
    const element = layer.current as unknown as HTMLElement | null;
    if (!element || !isSeen) return undefined;
    const { style } = portalOf(element);
    style.visibility = '';
    return () => {
      style.visibility = 'hidden';
      fadeOut(element);
    };
  }, [isSeen]);

  if (!isDrawn) return null;

  return (
    <Modal
      ref={layer}
      transparent
      animationType="fade"
      onRequestClose={() => {
        if (isSeen) onRequestClose();
      }}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
    >
      {children}
    </Modal>
  );
}
