import { render } from '@testing-library/react-native';
import { createElement } from 'react';
import { I18nManager, View } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { storage } from '@/platform/storage';
import { type Account, server } from './server';

// Turn off React's `act` checks, because responses and timers update the screen at any time, as on a phone.
beforeAll(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
  jest.spyOn(console, 'info').mockImplementation();
});

// Nothing is measured in tests, so every view reports the size of the screen as its layout.
const layout = { x: 0, y: 0, width: 360, height: 760 };
View.prototype.componentDidMount = function (this: View) {
  this.props.onLayout?.({ nativeEvent: { layout }, persist() {} } as never);
};
View.prototype.measureLayout = (_, report) => report(layout.x, layout.y, layout.width, layout.height);

// Make Jest print an element as a single line. Otherwise each failed assertion would print the whole tree,
// and `waitFor` repeats failed assertions many times.
const { root, unmount } = render(createElement(View));
Object.getPrototypeOf(root).toJSON = function (this: ReactTestInstance) {
  const { type, props, children } = this;
  const text = children.filter((child) => typeof child === 'string').join('');
  return `<${type}> ${props.accessibilityLabel ?? text}`;
};
unmount();

// All timers that were started. They are cleared after the tests of a file, and later timers don't start, as
// if the app's process had ended.
const timers = new Set<ReturnType<typeof setTimeout>>();
let hasEnded = false;
const { setTimeout: originalSetTimeout } = globalThis;
globalThis.setTimeout = Object.assign((...args: Parameters<typeof originalSetTimeout>) => {
  const timer = originalSetTimeout(...args);
  if (hasEnded) clearTimeout(timer);
  else timers.add(timer);
  return timer;
}, originalSetTimeout);
afterAll(() => {
  hasEnded = true;
  for (const timer of timers) clearTimeout(timer);
});

// Tests start the app in Arabic, which needs a right-to-left layout. On a real phone, an earlier start of the
// app has saved this direction.
Object.assign(I18nManager, { isRTL: true });

/** Stores a session as if the account had signed in earlier. Without an account, the user is signed out. */
export async function storeTestSession(account?: Account) {
  await storage.setItem(
    'token',
    account ? JSON.stringify(server.world.signIn(server.person(account).user_id)) : '',
  );
}
