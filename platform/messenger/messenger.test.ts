import { NativeModules } from 'react-native';
import { messenger } from '.';

test('opens for a guest', async () => {
  let hasUser = false;
  const show = jest.fn();
  Object.assign(NativeModules.IntercomModule, {
    isUserLoggedIn: async () => hasUser,
    loginUnidentifiedUser: async () => {
      hasUser = true;
    },
    // Like the real messenger, reports success even if it stays closed.
    presentIntercom: async () => {
      if (hasUser) show();
      return true;
    },
  });
  messenger.start({ apiKey: `android_sdk-${'0'.repeat(40)}`, appId: 'app' });
  await messenger.open();
  expect(show).toHaveBeenCalledTimes(1);
});
