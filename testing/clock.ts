import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';

/** Sets the current time of the app and the server. Timers still run in real time. */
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

const reportAppState = (state: 'active' | 'background') =>
  act(() => {
    AppState.currentState = state;
    for (const [event, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
      if (event === 'change') listener(state);
    }
  });

/** Sets the current time and returns to the app, as if the phone had slept until then. */
export function wakePhoneAt(now: Date) {
  setClock(now);
  reportAppState('active');
}

export const sendAppToBackground = () => reportAppState('background');
export const returnToApp = () => reportAppState('active');
