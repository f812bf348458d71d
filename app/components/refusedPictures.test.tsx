import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { photos } from '@/platform/photos';
import { decideWhenAsked } from '@/testing/device/permissions';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { UploadSingleImage } from './UploadSingleImage';

test.each([
  [
    'photos',
    'add_image_from_files',
    'READ_MEDIA_IMAGES',
    { READ_MEDIA_IMAGES: false, READ_MEDIA_VIDEO: false },
  ],
  ['a camera', 'add_image_from_camera', 'CAMERA', { CAMERA: false }],
] as const)('a form’s picture field explains %s that were refused', async (_, way, name, refused) => {
  const capture = jest.spyOn(photos, 'capture').mockResolvedValue(null);
  decideWhenAsked(refused);
  await draw(<UploadSingleImage folder="deeds" />);
  const choose = async () => {
    fireEvent.press(screen.getByRole('button', { name: /^قم/ }));
    await tap(way);
  };
  await choose();
  await screen.findByText(strings('permission_denied'));
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  await choose();
  const permission = strings(`permission_${name}`);
  await screen.findByText(strings('permission_blocked', { permission }));
  // It would put the question once more.
  expect(capture).not.toHaveBeenCalled();
});
