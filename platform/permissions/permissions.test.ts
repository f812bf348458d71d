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

test('each of several questions at the same time gets its own answer', async () => {
  decideWhenAsked({ CAMERA: true, RECORD_AUDIO: false });
  const asked = [CAMERA, MICROPHONE].map((permission) => permissions.request(permission));
  expect(await Promise.all(asked)).toEqual(['granted', 'denied']);
});
