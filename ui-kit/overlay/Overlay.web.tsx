import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { Modal } from 'react-native';
import { onBackButton } from '@/platform/back';
import { getMotionDuration } from '../motion';
import { TarvikToastProvider } from '../toasts';
import type { OverlayProps } from './Overlay';
import { useOverlayRenderState } from './useOverlayRenderState';

const fade = (element: HTMLElement, ...opacity: [from: number, to: number]) =>
  element.animate({ opacity }, { duration: getMotionDuration(160), easing: 'ease-in' });

// Fades out a copy of the overlay, because the overlay itself disappears immediately.
function fadeOut(overlay: HTMLElement) {
  const copy = overlay.cloneNode(true) as HTMLElement;
  copy.inert = true;
  // Also hides the copied overlay from tools that read the page but ignore `inert`.
  copy.ariaHidden = 'true';
  copy.style.zIndex = '9998';
  document.body.append(copy);
  const copiedElements = copy.querySelectorAll('*');
  overlay.querySelectorAll('*').forEach(({ scrollTop }, index) => {
    if (scrollTop) copiedElements[index]?.scrollTo({ top: scrollTop });
  });
  fade(copy, 1, 0).onfinish = () => copy.remove();
}

// The last two pressed elements. Used to ignore a double click if its first click has closed an overlay. The
// second click then hits the page below, where a map, for example, would react to the double click.
let lastPressed: EventTarget | null = null;
let previouslyPressed: EventTarget | null = null;
document.addEventListener(
  'pointerdown',
  ({ target }) => {
    previouslyPressed = lastPressed;
    lastPressed = target;
  },
  true,
);
document.addEventListener(
  'dblclick',
  (event) => {
    if (previouslyPressed instanceof Node && !previouslyPressed.isConnected) event.stopPropagation();
  },
  true,
);

// Returns the element that react-native-web adds to the body for a modal. This element also contains the
// focus traps next to the overlay.
function findPortalRoot(overlay: HTMLElement) {
  let element = overlay;
  while (element.parentElement && element.parentElement !== document.body) element = element.parentElement;
  return element;
}

export function Overlay({
  onRequestClose,
  onEscape = onRequestClose,
  onForcedClose,
  accessibilityLabel,
  testID,
  sheet,
  children,
}: OverlayProps) {
  const overlay = useRef<Modal>(null);
  const requestClose = useEffectEvent(onRequestClose);
  const { isCovered, isRendered } = useOverlayRenderState(onForcedClose);
  const isVisible = isRendered && !isCovered;

  useEffect(() => {
    if (!isVisible) return undefined;
    return onBackButton(() => {
      requestClose();
      return true;
    });
  }, [isVisible]);

  useLayoutEffect(() => {
    const element = overlay.current as unknown as HTMLElement | null;
    if (!element || !isVisible) return undefined;
    const { style } = findPortalRoot(element);
    style.visibility = '';
    fade(element, 0, 1);
    return () => {
      style.visibility = 'hidden';
      fadeOut(element);
    };
  }, [isVisible]);

  if (!isRendered) return null;

  return (
    <Modal
      ref={overlay}
      transparent
      // During its own animation, the modal would ignore the Escape key and not take the focus.
      animationType="none"
      onRequestClose={() => {
        if (isVisible) onEscape();
      }}
      accessibilityLabel={accessibilityLabel}
      testID={testID}
    >
      {children}
      {!isCovered && <TarvikToastProvider sheet={sheet} />}
    </Modal>
  );
}
