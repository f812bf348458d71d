import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import type { Thread } from '@/app/api/chat';
import { strings } from '@/app/texts';
import { sounds } from '@/testing/device/players';
import { draw } from '@/testing/draw';
import { AudioMessage } from './AudioMessage';

test('voice notes hold few native players, and only the one that was played last keeps it', async () => {
  const notes = Array.from({ length: 15 }, (_, id) => ({ id, payload: `${id}.mp4` }) as unknown as Thread);
  await draw(
    <View>
      {notes.map((note) => (
        <AudioMessage key={note.payload} message={note} />
      ))}
    </View>,
  );
  await waitFor(() => expect(screen.getAllByText('00:01')).toHaveLength(notes.length));
  expect(Math.max(...sounds.map(({ othersHeld }) => othersHeld))).toBeLessThan(10);

  const held = () => sounds.filter(({ isReleased }) => !isReleased);
  expect(held()).toEqual([]);
  for (const button of screen.getAllByLabelText(strings('play'))) fireEvent.press(button);
  expect(held()).toEqual([expect.objectContaining({ isPlaying: true })]);
  screen.unmount();
  expect(held()).toEqual([]);
});
