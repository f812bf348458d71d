// biome-ignore lint/correctness/useReactNativePlatformComponents: tests use the Android code.
import { AppState, type AppStateStatus, PermissionsAndroid } from 'react-native';
import { answerPermissionRequests } from '@/testing/device/permissions';
import { permissions } from '.';

const [CAMERA, MICROPHONE, POSITION] = [
  'android.permission.CAMERA',
  'android.permission.RECORD_AUDIO',
  'android.permission.ACCESS_FINE_LOCATION',
] as const;

test('the approximate location is enough', async () => {
  answerPermissionRequests({ ACCESS_FINE_LOCATION: false, ACCESS_COARSE_LOCATION: false });
  expect(await permissions.request(POSITION)).toBe('denied');
  answerPermissionRequests({ ACCESS_COARSE_LOCATION: true });
  expect(await permissions.request(POSITION)).toBe('granted');
  expect(await permissions.check(POSITION)).toBe('granted');
});

test('access to photos is blocked after two denials', async () => {
  answerPermissionRequests({ READ_MEDIA_IMAGES: false, READ_MEDIA_VIDEO: false });
  expect(await permissions.requestPhotoLibrary()).toBe('denied');
  expect(await permissions.requestPhotoLibrary()).toBe('blocked');
});

test('a double tap asks the user once, and a later press asks again', async () => {
  answerPermissionRequests({ READ_CONTACTS: false });
  const press = () => permissions.request('android.permission.READ_CONTACTS');
  expect(await Promise.all([press(), press()])).toEqual(['denied', 'denied']);
  expect(await press()).toBe('blocked');
});

test('several requests at the same time return their own results', async () => {
  answerPermissionRequests({ CAMERA: true, RECORD_AUDIO: false });
  const requests = [CAMERA, MICROPHONE].map((permission) => permissions.request(permission));
  expect(await Promise.all(requests)).toEqual(['granted', 'denied']);
});

test('returns the granted permission if the dialog was shown but its result was lost', async () => {
  jest.useFakeTimers();
  let changeAppState = (_state: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener as typeof changeAppState;
    return { remove: jest.fn() };
  });
  jest.spyOn(PermissionsAndroid, 'requestMultiple').mockReturnValueOnce(new Promise(() => undefined));
  const onResult = jest.fn();
  permissions.request(CAMERA).then(onResult);
  await jest.advanceTimersByTimeAsync(0);
  // The app returns from the previous dialog.
  changeAppState('active');
  await jest.advanceTimersByTimeAsync(60000);
  expect(onResult).not.toHaveBeenCalled();
  changeAppState('background');
  changeAppState('active');
  await jest.advanceTimersByTimeAsync(1000);
  expect(onResult).toHaveBeenCalledWith('granted');
  jest.useRealTimers();
});
