import type { GestureResponderEvent } from 'react-native';
import { getCurrentRouteKey } from '../handle';

const MAX_DELAY = 350;
const MAX_DISTANCE = 40;

interface Tap {
  /**
   * Click count, sent only by browsers: 2 for the second of two quick clicks. Not used for taps, because many
   * phones always send 1.
   */
  detail?: number;
  pointerType?: string;
  timestamp?: number;
  timeStamp?: number;
  pageX?: number;
  pageY?: number;
}

let screenChanges = 0;
let lastScreenChange = Number.NEGATIVE_INFINITY;

/**
 * Call this when a screen, form step, or overlay has appeared. The second of two quick taps is then ignored,
 * so that it can't press a button of the new content.
 */
export const ignoreDoubleTapAfterScreenChange = () => {
  screenChanges += 1;
  lastScreenChange = Date.now();
};

/**
 * Call this when an overlay has closed. The second of two quick taps is then ignored, so that it can't press
 * a button below the overlay. Slower taps work immediately, because the user has already seen the screen
 * below the overlay.
 */
export const ignoreDoubleTapAfterOverlayClose = () => {
  screenChanges += 1;
};

let lastTap: { tap: Tap; button?: unknown; buttonLabel?: string; screen?: string } | undefined;

const getTime = ({ timestamp, timeStamp = Number.NaN }: Tap) => timestamp ?? timeStamp;

function isSecondOfQuickTaps(tap: Tap, previousTap: Tap) {
  if (tap.detail !== undefined && tap.pointerType !== 'touch') return tap.detail > 1;
  const distance = Math.hypot(
    Number(tap.pageX) - Number(previousTap.pageX),
    Number(tap.pageY) - Number(previousTap.pageY),
  );
  // Two taps are quick if the second comes shortly after the first, or shortly after a new screen has
  // appeared. On a slow phone, the screen that the first tap opens may appear late.
  return (
    distance < MAX_DISTANCE &&
    (getTime(tap) - getTime(previousTap) < MAX_DELAY || Date.now() - lastScreenChange < MAX_DELAY)
  );
}

/**
 * Returns true if a tap must be ignored: the second of two quick taps, if the first tap has opened another
 * screen or changed the button under the finger. Call this for every tap, because it compares each tap with
 * the previous one.
 */
export function isTapMeantForPreviousButton(event: GestureResponderEvent | undefined, buttonLabel?: string) {
  const tap: Tap = event?.nativeEvent ?? {};
  const screen = `${getCurrentRouteKey()} ${screenChanges}`;
  const button = event?.currentTarget;
  const isSameButton =
    lastTap?.screen === screen && lastTap.buttonLabel === buttonLabel && lastTap.button === button;
  if (lastTap && !isSameButton && isSecondOfQuickTaps(tap, lastTap.tap)) return true;
  lastTap = { tap, button, buttonLabel, screen };
  return false;
}
