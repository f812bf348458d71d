import { createBackHandlerRegistry } from './handlers';
import type { StackHandle } from './types';

// State of a spare history entry. The browser's back button removes this entry instead of leaving the page.
// The entry is then added again, as long as the app can handle another press.
const SPARE_STATE = 'app';
const handlers = createBackHandlerRegistry();
let stack: StackHandle | undefined;
let isLeaving = false;

function pushSpareEntry() {
  if (isLeaving || history.state === SPARE_STATE) return;
  if (stack?.canGoBack() || !handlers.isEmpty()) history.pushState(SPARE_STATE, '');
}

addEventListener('popstate', () => {
  if (isLeaving || history.state === SPARE_STATE) return;
  if (handlers.press()) pushSpareEntry();
  else if (stack?.canGoBack()) {
    stack.goBack();
    pushSpareEntry();
  } else exitApp();
});

// Add the spare history entry, which keeps the back button from leaving the page, only after user input. The
// back button skips history entries that a page has added before any input.
for (const type of ['pointerup', 'keydown']) addEventListener(type, () => setTimeout(pushSpareEntry), true);

export const onBackButton = (handler: () => boolean) => handlers.add(handler);

export function exitApp() {
  isLeaving = true;
  history.go(history.state === SPARE_STATE ? -2 : -1);
  // `history.go` does nothing if there is no earlier page. This page then stays open, and must handle the
  // back button again.
  setTimeout(() => {
    isLeaving = false;
  }, 1000);
}

export function connectBackButton(navigationStack: StackHandle) {
  stack = navigationStack;
}
