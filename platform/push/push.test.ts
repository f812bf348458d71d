import { getInitialNotification } from '@react-native-firebase/messaging';
import { push } from '.';

test('the message that started the app is opened once, whatever restarts follow', async () => {
  const startedBy = (messageId: string) =>
    jest.mocked(getInitialNotification).mockResolvedValue({ messageId, data: { msg_id: '12-345' } } as never);
  startedBy('first');
  expect(await push.getInitialMessage()).toMatchObject({ data: { msg_id: '12-345' } });
  expect(await push.getInitialMessage()).toBeNull();
  startedBy('second');
  expect(await push.getInitialMessage()).not.toBeNull();
});
