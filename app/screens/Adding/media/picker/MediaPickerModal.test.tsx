import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { strings } from '@/app/texts';
import { type AlbumItem, photos } from '@/platform/photos';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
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
  // Two folders of one name.
  const albums = ['1', '32'].map((id) => ({ id, title: 'Camera', count: Number(id), thumbnail }));
  jest.spyOn(photos, 'getAlbums').mockResolvedValue(albums);
  jest.spyOn(photos, 'getAlbumMedia').mockImplementation(async (id) => items.slice(0, Number(id)));
  await draw(<Page />);
  fireEvent.press(screen.getByText('Open'));
  await tap('upload_image');
  fireEvent.press(await screen.findByText('Camera (32)'));
  await screen.findAllByRole('checkbox');
});

test('photos are handed over in the order of their choice, and the next time starts anew', async () => {
  for (const number of [4, 0, 2, 0]) fireEvent.press(photo(number));
  expect(chosen()).toHaveLength(2);
  await tap('attach');
  expect(onMediaSelected).toHaveBeenCalledWith([items[4], items[2]]);
  fireEvent.press(screen.getByText('Open'));
  expect(await screen.findByText(strings('upload_video'))).toBeTruthy();
});

test('the second of two quick taps on an album chooses no photo', async () => {
  await tap('back');
  const at = (timestamp: number, pageX: number) => ({ nativeEvent: { timestamp, pageX, pageY: 200 } });
  fireEvent.press(await screen.findByText('Camera (32)'), at(1000, 90));
  await screen.findAllByRole('checkbox');
  fireEvent.press(photo(0), at(1200, 90));
  expect(chosen()).toHaveLength(0);
  fireEvent.press(photo(2), at(1300, 270));
  expect(chosen()).toHaveLength(1);
});

test('back leads through albums and kinds to the page', async () => {
  await tap('back');
  expect(await screen.findByText('Camera (32)')).toBeTruthy();
  await tap('back');
  expect(await screen.findByText(strings('upload_video'))).toBeTruthy();
  await tap('back');
  await waitFor(() => expect(screen.queryByText(strings('upload_video'))).not.toBeOnTheScreen());
});
