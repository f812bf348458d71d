import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';

/** Sets the clock of the phone and of the server. Timers go on by themselves. */
export const setClock = (now: Date) =>
  jest.useFakeTimers({
    now,
    doNotFake: [
      'hrtime',
      'nextTick',
      'performance',
      'queueMicrotask',
      'requestAnimationFrame',
      'cancelAnimationFrame',
      'requestIdleCallback',
      'cancelIdleCallback',
      'setImmediate',
      'clearImmediate',
      'setInterval',
      'clearInterval',
      'setTimeout',
      'clearTimeout',
    ],
  });

const report = (state: 'active' | 'background') =>
  act(() => {
    AppState.currentState = state;
    for (const [event, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
      if (event === 'change') listener(state);
    }
  });

/** As if the phone had slept until then. */
export function wakeAt(now: Date) {
  setClock(now);
  report('active');
}

export const sendAppToBackground = () => report('background');
export const returnToApp = () => report('active');
