import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { strings } from '@/app/texts';
import { type AlbumItem, photos } from '@/platform/photos';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { tap } from '@/testing/userActions';
import { TarvikButton } from '@/ui-kit';
import { MediaPickerModal } from './MediaPickerModal';

const items = Array.from({ length: 32 }, (_, number): AlbumItem => {
  const uri = `file:///${number}.jpg`;
  return { type: 'image/jpeg', image: { uri, width: 4, height: 3, playableDuration: null } };
});
const onMediaSelected = jest.fn();

function Page() {
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <TarvikButton title="Open" onPress={() => setVisible(true)} />
      <MediaPickerModal isVisible={isVisible} setVisible={setVisible} onMediaSelected={onMediaSelected} />
    </>
  );
}

const photo = (number: number) => screen.getAllByRole('checkbox')[number] as never;
const chosen = () => screen.queryAllByRole('checkbox', { checked: true });

beforeEach(async () => {
  const thumbnail = items[0];
  // Two albums with the same name.
  const albums = ['1', '32'].map((id) => ({ id, title: 'Camera', count: Number(id), thumbnail }));
  jest.spyOn(photos, 'getAlbums').mockResolvedValue(albums);
  jest.spyOn(photos, 'getAlbumMedia').mockImplementation(async (id) => items.slice(0, Number(id)));
  await renderWithProviders(<Page />);
  fireEvent.press(screen.getByText('Open'));
  await tap('upload_image');
  fireEvent.press(await screen.findByText('Camera (32)'));
  await screen.findAllByRole('checkbox');
});

test('returns photos in the order of their selection, and starts without a selection the next time', async () => {
  for (const number of [4, 0, 2, 0]) fireEvent.press(photo(number));
  expect(chosen()).toHaveLength(2);
  await tap('attach');
  expect(onMediaSelected).toHaveBeenCalledWith([items[4], items[2]]);
  fireEvent.press(screen.getByText('Open'));
  expect(await screen.findByText(strings('upload_video'))).toBeTruthy();
});

test('does not select a photo with the second of two quick taps on an album', async () => {
  await tap('back');
  const createTouchEvent = (timestamp: number, pageX: number) => ({
    nativeEvent: { timestamp, pageX, pageY: 200 },
  });
  fireEvent.press(await screen.findByText('Camera (32)'), createTouchEvent(1000, 90));
  await screen.findAllByRole('checkbox');
  fireEvent.press(photo(0), createTouchEvent(1200, 90));
  expect(chosen()).toHaveLength(0);
  fireEvent.press(photo(2), createTouchEvent(1300, 270));
  expect(chosen()).toHaveLength(1);
});

test('goes back from photos to albums, to the media types, and to the screen', async () => {
  await tap('back');
  expect(await screen.findByText('Camera (32)')).toBeTruthy();
  await tap('back');
  expect(await screen.findByText(strings('upload_video'))).toBeTruthy();
  await tap('back');
  await waitFor(() => expect(screen.queryByText(strings('upload_video'))).not.toBeOnTheScreen());
});
