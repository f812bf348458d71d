import { photos } from '@/platform/photos';
import { decideWhenAsked } from '@/testing/device/permissions';
import { takePicture } from './pictures';

test('a refused camera is not opened: it would ask again', async () => {
  const capture = jest.spyOn(photos, 'capture').mockResolvedValue(null);
  decideWhenAsked({ CAMERA: false });
  await takePicture({ width: 100, height: 100 });
  expect(capture).not.toHaveBeenCalled();
  decideWhenAsked({ CAMERA: true });
  await takePicture({ width: 100, height: 100 });
  expect(capture).toHaveBeenCalledTimes(1);
});
