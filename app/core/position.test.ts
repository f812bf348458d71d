// biome-ignore lint/correctness/useReactNativePlatformComponents: tests run the Android side.
import { PermissionsAndroid } from 'react-native';
import { decideWhenAsked } from '@/testing/device/permissions';
import { getCurrentLocation } from './position';

test('whoever has refused the position is asked again at a press alone', async () => {
  const questions = jest.spyOn(PermissionsAndroid, 'requestMultiple');
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now');
  decideWhenAsked({ ACCESS_FINE_LOCATION: false, ACCESS_COARSE_LOCATION: false });
  expect(await getCurrentLocation()).toBeNull();
  expect(questions).toHaveBeenCalledTimes(1);

  clock.mockReturnValue(now + 600000);
  expect(await getCurrentLocation()).toBeNull();
  expect(questions).toHaveBeenCalledTimes(1);

  decideWhenAsked({ ACCESS_FINE_LOCATION: true, ACCESS_COARSE_LOCATION: true });
  expect(await getCurrentLocation(true)).toMatchObject({ lat: 24.7136 });
  expect(questions).toHaveBeenCalledTimes(2);
});
