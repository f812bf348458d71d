import { getInitialNotification, onNotificationOpenedApp } from '@react-native-firebase/messaging';
import { push } from '.';

const setStartMessage = (messageId: string) =>
  jest.mocked(getInitialNotification).mockResolvedValue({ messageId, data: { msg_id: '12-345' } } as never);

test('returns the message that started the app only once, even after restarts', async () => {
  setStartMessage('first');
  expect(await push.getInitialMessage()).toMatchObject({ data: { msg_id: '12-345' } });
  expect(await push.getInitialMessage()).toBeNull();
  setStartMessage('second');
  expect(await push.getInitialMessage()).not.toBeNull();
});

test('does not return a message after a restart if the user has already opened it', async () => {
  const listener = jest.fn();
  push.onOpened(listener);
  setStartMessage('third');
  const [, openMessage] = jest.mocked(onNotificationOpenedApp).mock.lastCall as never as [
    0,
    (_: object) => void,
  ];
  openMessage({ messageId: 'third' });
  expect(listener).toHaveBeenCalledTimes(1);
  await new Promise(setImmediate);
  expect(await push.getInitialMessage()).toBeNull();
});
