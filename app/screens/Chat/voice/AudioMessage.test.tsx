import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import type { Thread } from '@/app/api/chat';
import { strings } from '@/app/texts';
import { screenTasks } from '@/testing/device/modules';
import { soundPlayers } from '@/testing/device/players';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { AudioMessage } from './AudioMessage';

test('creates few native players for voice notes, and keeps only the player of the last played note', async () => {
  const notes = Array.from({ length: 15 }, (_, id) => ({ id, payload: `${id}.mp4` }) as unknown as Thread);
  await renderWithProviders(
    <View>
      {notes.map((note) => (
        <AudioMessage key={note.payload} message={note} />
      ))}
    </View>,
  );
  await waitFor(() => expect(screen.getAllByText('00:01')).toHaveLength(notes.length));
  expect(Math.max(...soundPlayers.map(({ unreleasedPlayerCount }) => unreleasedPlayerCount))).toBeLessThan(
    10,
  );

  const getActivePlayers = () => soundPlayers.filter(({ isReleased }) => !isReleased);
  expect(getActivePlayers()).toEqual([]);
  for (const button of screen.getAllByLabelText(strings('play'))) fireEvent.press(button);
  expect(getActivePlayers()).toEqual([expect.objectContaining({ isPlaying: true })]);
  expect(screenTasks.size).toBe(1);
  screen.unmount();
  expect(getActivePlayers()).toEqual([]);
  expect(screenTasks.size).toBe(0);
});
