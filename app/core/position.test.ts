// biome-ignore lint/correctness/useReactNativePlatformComponents: tests run the Android side.
import { PermissionsAndroid } from 'react-native';
import { answerPermissionRequests } from '@/testing/device/permissions';
import { getCurrentLocation } from './position';

test('requests a denied location permission again only after a press by the user', async () => {
  const requestMultiple = jest.spyOn(PermissionsAndroid, 'requestMultiple');
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now');
  answerPermissionRequests({ ACCESS_FINE_LOCATION: false, ACCESS_COARSE_LOCATION: false });
  expect(await getCurrentLocation()).toBeNull();
  expect(requestMultiple).toHaveBeenCalledTimes(1);

  clock.mockReturnValue(now + 600000);
  expect(await getCurrentLocation()).toBeNull();
  expect(requestMultiple).toHaveBeenCalledTimes(1);

  answerPermissionRequests({ ACCESS_FINE_LOCATION: true, ACCESS_COARSE_LOCATION: true });
  expect(await getCurrentLocation(true)).toMatchObject({ lat: 24.7136 });
  expect(requestMultiple).toHaveBeenCalledTimes(2);
});
