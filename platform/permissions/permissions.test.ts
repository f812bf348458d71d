// biome-ignore lint/correctness/useReactNativePlatformComponents: tests run the Android side.
import { AppState, type AppStateStatus, PermissionsAndroid } from 'react-native';
import { decideWhenAsked } from '@/testing/device/permissions';
import { permissions } from '.';

const [CAMERA, MICROPHONE, POSITION] = [
  'android.permission.CAMERA',
  'android.permission.RECORD_AUDIO',
  'android.permission.ACCESS_FINE_LOCATION',
] as const;

test('a rough position that is allowed is a position', async () => {
  decideWhenAsked({ ACCESS_FINE_LOCATION: false, ACCESS_COARSE_LOCATION: false });
  expect(await permissions.request(POSITION)).toBe('denied');
  decideWhenAsked({ ACCESS_COARSE_LOCATION: true });
  expect(await permissions.request(POSITION)).toBe('granted');
  expect(await permissions.check(POSITION)).toBe('granted');
});

test('photos that are refused twice are refused for good', async () => {
  decideWhenAsked({ READ_MEDIA_IMAGES: false, READ_MEDIA_VIDEO: false });
  expect(await permissions.requestPhotoLibrary()).toBe('denied');
  expect(await permissions.requestPhotoLibrary()).toBe('blocked');
});

test('a double tap asks once, and a later press again', async () => {
  decideWhenAsked({ READ_CONTACTS: false });
  const press = () => permissions.request('android.permission.READ_CONTACTS');
  expect(await Promise.all([press(), press()])).toEqual(['denied', 'denied']);
  expect(await press()).toBe('blocked');
});

test('each of several questions at the same time gets its own answer', async () => {
  decideWhenAsked({ CAMERA: true, RECORD_AUDIO: false });
  const asked = [CAMERA, MICROPHONE].map((permission) => permissions.request(permission));
  expect(await Promise.all(asked)).toEqual(['granted', 'denied']);
});

test('a question is lost only once it has been on the screen, and what was allowed on it holds', async () => {
  jest.useFakeTimers();
  let change = (_state: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    change = listener as typeof change;
    return { remove: jest.fn() };
  });
  jest.spyOn(PermissionsAndroid, 'requestMultiple').mockReturnValueOnce(new Promise(() => undefined));
  const answered = jest.fn();
  permissions.request(CAMERA).then(answered);
  await jest.advanceTimersByTimeAsync(0);
  // Back from the question before.
  change('active');
  await jest.advanceTimersByTimeAsync(60000);
  expect(answered).not.toHaveBeenCalled();
  change('background');
  change('active');
  await jest.advanceTimersByTimeAsync(1000);
  expect(answered).toHaveBeenCalledWith('granted');
  jest.useRealTimers();
});
