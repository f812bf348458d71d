import { getInitialNotification, onNotificationOpenedApp } from '@react-native-firebase/messaging';
import { push } from '.';

const startedBy = (messageId: string) =>
  jest.mocked(getInitialNotification).mockResolvedValue({ messageId, data: { msg_id: '12-345' } } as never);

test('the message that started the app is opened once, whatever restarts follow', async () => {
  startedBy('first');
  expect(await push.getInitialMessage()).toMatchObject({ data: { msg_id: '12-345' } });
  expect(await push.getInitialMessage()).toBeNull();
  startedBy('second');
  expect(await push.getInitialMessage()).not.toBeNull();
});

test('a message that was opened in the background does not open with the next restart', async () => {
  const listener = jest.fn();
  push.onOpened(listener);
  startedBy('third');
  const [, opened] = jest.mocked(onNotificationOpenedApp).mock.lastCall as never as [0, (_: object) => void];
  opened({ messageId: 'third' });
  expect(listener).toHaveBeenCalledTimes(1);
  await new Promise(setImmediate);
  expect(await push.getInitialMessage()).toBeNull();
});
