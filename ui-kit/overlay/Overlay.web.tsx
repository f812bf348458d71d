import { useEffect, useLayoutEffect, useRef } from 'react';
import { Modal } from 'react-native';
import { onHardwareBack } from '@/platform/back';
import { motionDuration } from '../motion';
import { TarvikToastProvider } from '../toasts';
import type { OverlayProps } from './Overlay';
import { useLayer } from './useLayer';

const fade = (element: HTMLElement, ...opacity: [from: number, to: number]) =>
  element.animate({ opacity }, { duration: motionDuration(160), easing: 'ease-in' });

// What was drawn is gone at once; a picture of it fades away in its place.
function fadeOut(layer: HTMLElement) {
  const picture = layer.cloneNode(true) as HTMLElement;
  picture.inert = true;
  // Not everything that reads a page goes by `inert`.
  picture.ariaHidden = 'true';
  picture.style.zIndex = '9998';
  document.body.append(picture);
  const parts = picture.querySelectorAll('*');
  layer.querySelectorAll('*').forEach(({ scrollTop }, index) => {
    if (scrollTop) parts[index]?.scrollTo({ top: scrollTop });
  });
  fade(picture, 1, 0).onfinish = () => picture.remove();
}

// A map would take a double click whose first press has closed what lay over it.
let pressed: EventTarget | null = null;
let pressedBefore: EventTarget | null = null;
document.addEventListener(
  'pointerdown',
  ({ target }) => {
    pressedBefore = pressed;
    pressed = target;
  },
  true,
);
document.addEventListener(
  'dblclick',
  (event) => {
    if (pressedBefore instanceof Node && !pressedBefore.isConnected) event.stopPropagation();
  },
  true,
);

// The portal's own element: the marks that hold the focus stand beside the layer.
function portalOf(layer: HTMLElement) {
  let element = layer;
  while (element.parentElement && element.parentElement !== document.body) element = element.parentElement;
  return element;
}

export function Overlay({
  onRequestClose,
  onEscape = onRequestClose,
  onCalledAway,
  accessibilityLabel,
  testID,
  sheet,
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
    fade(element, 0, 1);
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
      // While an animation of the modal's own runs, it takes neither the focus nor the Escape key.
      animationType="none"
      onRequestClose={() => {
        if (isSeen) onEscape();
      }}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
    >
      {children}
      {!isCovered && <TarvikToastProvider sheet={sheet} />}
    </Modal>
  );
}
