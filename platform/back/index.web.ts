import { createBackHandlers } from './handlers';
import type { StackHandle } from './types';

// The browser's back button would leave the page. One spare entry in its history
// takes the press instead, and is laid again as long as the app has a use for it.
const SPARE = 'app';
const handlers = createBackHandlers();
let stack: StackHandle | undefined;
let isLeaving = false;

function laySpareEntry() {
  if (isLeaving || history.state === SPARE) return;
  if (stack?.canGoBack() || !handlers.isEmpty()) history.pushState(SPARE, '');
}

addEventListener('popstate', () => {
  if (isLeaving || history.state === SPARE) return;
  if (handlers.press()) laySpareEntry();
  else if (stack?.canGoBack()) {
    stack.goBack();
    laySpareEntry();
  } else exitApp();
});

// A browser skips entries that were laid before the page was touched.
for (const type of ['pointerup', 'keydown']) addEventListener(type, () => setTimeout(laySpareEntry), true);

export const onHardwareBack = (handler: () => boolean) => handlers.add(handler);

export function exitApp() {
  isLeaving = true;
  history.go(history.state === SPARE ? -2 : -1);
  // The page stays when there was none before it.
  setTimeout(() => {
    isLeaving = false;
  }, 1000);
}

export function connectStack(handle: StackHandle) {
  stack = handle;
}
