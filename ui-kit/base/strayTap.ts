import type { GestureResponderEvent } from 'react-native';
import { currentPage } from '../handle';

const QUICK = 350;
const NEAR = 40;

interface Tap {
  /** A browser counts the clicks of a quick series by itself, but on many phones not the taps. */
  detail?: number;
  pointerType?: string;
  timestamp?: number;
  timeStamp?: number;
  pageX?: number;
  pageY?: number;
}

let turns = 0;
let seenAt = Number.NEGATIVE_INFINITY;

/** Another page has come up, or a step of a form, which may share its screen with the one before. */
export const markScreenChanged = () => {
  turns += 1;
  seenAt = Date.now();
};

/** What lay under a layer is there again. Whoever closed the layer knows what is there. */
export const leaveLayer = () => {
  turns += 1;
};

let first: { tap: Tap; button?: unknown; name?: string; page?: string } | undefined;

const timeOf = ({ timestamp, timeStamp = Number.NaN }: Tap) => timestamp ?? timeStamp;

function isQuickSecond(tap: Tap, before: Tap) {
  if (tap.detail !== undefined && tap.pointerType !== 'touch') return tap.detail > 1;
  const way = Math.hypot(Number(tap.pageX) - Number(before.pageX), Number(tap.pageY) - Number(before.pageY));
  // A slow phone takes longer to bring up the page than many a user to tap again.
  return way < NEAR && (timeOf(tap) - timeOf(before) < QUICK || Date.now() - seenAt < QUICK);
}

/**
 * The second of two quick taps was meant for what the first one hit. It counts for nothing where
 * that has opened another page, or changed what lies under the finger.
 */
export function isStrayTap(event: GestureResponderEvent | undefined, name?: string) {
  const tap: Tap = event?.nativeEvent ?? {};
  const page = `${currentPage()} ${turns}`;
  const button = event?.currentTarget;
  const isSame = first?.page === page && first.name === name && first.button === button;
  if (first && !isSame && isQuickSecond(tap, first.tap)) return true;
  first = { tap, button, name, page };
  return false;
}
