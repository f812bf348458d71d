import { AppState } from 'react-native';
import { addListener, getOtp } from 'react-native-otp-verify';
import { onSecurityCodeSms } from '.';

test('reports each new message, also after one that arrived while the app was in the background', () => {
  jest.useFakeTimers();
  const texts: string[] = [];
  const stop = onSecurityCodeSms((text) => texts.push(text));
  const [report] = jest.mocked(addListener).mock.calls[0] ?? [];
  const [, reportAppState] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];

  // The SMS Retriever reports one message after each start, and only while the app is visible.
  let starts = 0;
  const receive = (text: string, isVisible = true) => {
    const isStarted = jest.mocked(getOtp).mock.calls.length > starts;
    starts = jest.mocked(getOtp).mock.calls.length;
    if (isStarted && isVisible) report?.(text);
  };
  receive('first');
  jest.advanceTimersByTime(60_000);
  receive('second', false);
  reportAppState?.('active');
  receive('third');
  jest.advanceTimersByTime(60_000);
  receive('fourth');
  expect(texts).toEqual(['first', 'third', 'fourth']);
  stop();
});
