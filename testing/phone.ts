import { render } from '@testing-library/react-native';
import { createElement } from 'react';
import { I18nManager, View } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { storage } from '@/platform/storage';
import { type Account, server } from './server';

// Time goes on by itself: answers and timers change the screen as they come.
beforeAll(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
  jest.spyOn(console, 'info').mockImplementation();
});

// Nothing is measured here: every view has the size of the screen.
const layout = { x: 0, y: 0, width: 360, height: 760 };
View.prototype.componentDidMount = function (this: View) {
  this.props.onLayout?.({ nativeEvent: { layout }, persist() {} } as never);
};
View.prototype.measureLayout = (_, report) => report(layout.x, layout.y, layout.width, layout.height);

// A check that fails prints what it was given, and `waitFor` fails many times: of a drawn element that
// would be the whole tree each time.
const { root, unmount } = render(createElement(View));
Object.getPrototypeOf(root).toJSON = function (this: ReactTestInstance) {
  const { type, props, children } = this;
  const text = children.filter((child) => typeof child === 'string').join('');
  return `<${type}> ${props.accessibilityLabel ?? text}`;
};
unmount();

// The app's process ends with the tests of a file: no timer goes on, and what is still under way
// starts none.
const timers = new Set<ReturnType<typeof setTimeout>>();
let hasEnded = false;
const { setTimeout: start } = globalThis;
globalThis.setTimeout = Object.assign((...args: Parameters<typeof start>) => {
  const timer = start(...args);
  if (hasEnded) clearTimeout(timer);
  else timers.add(timer);
  return timer;
}, start);
afterAll(() => {
  hasEnded = true;
  for (const timer of timers) clearTimeout(timer);
});

// Arabic is the first language, and the direction is the one that an earlier start has set.
Object.assign(I18nManager, { isRTL: true });

/** With whom an earlier start has signed in. */
export async function preparePhone(as?: Account) {
  await storage.setItem('token', as ? JSON.stringify(server.world.signIn(server.person(as).user_id)) : '');
}
