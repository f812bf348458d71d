import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { photos } from '@/platform/photos';
import { answerPermissionRequests } from '@/testing/device/permissions';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { tap } from '@/testing/userActions';
import { UploadSingleImage } from './UploadSingleImage';

test.each([
  [
    'photos',
    'add_image_from_files',
    'READ_MEDIA_IMAGES',
    { READ_MEDIA_IMAGES: false, READ_MEDIA_VIDEO: false },
  ],
  ['a camera', 'add_image_from_camera', 'CAMERA', { CAMERA: false }],
] as const)(
  'the picture field of a form explains missing permissions for %s',
  async (_, buttonKey, name, deniedPermissions) => {
    const capture = jest.spyOn(photos, 'capture').mockResolvedValue(null);
    answerPermissionRequests(deniedPermissions);
    await renderWithProviders(<UploadSingleImage folder="deeds" />);
    const choose = async () => {
      fireEvent.press(screen.getByRole('button', { name: /^قم/ }));
      await tap(buttonKey);
    };
    await choose();
    await screen.findByText(strings('permission_denied'));
    await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
    await choose();
    const permission = strings(`permission_${name}`);
    await screen.findByText(strings('permission_blocked', { permission }));
    // Opening the camera would ask for the permission again.
    expect(capture).not.toHaveBeenCalled();
  },
);
