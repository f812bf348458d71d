import { fireEvent, screen } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { MapIcon } from './MapIcon';

test('the second tap of a double one that has opened a list does not lead back to the map', async () => {
  const { opened } = await draw(<MapIcon iconSize={30} isExpanded />, { route: 'ListingListScreen' });
  fireEvent.press(screen.getByRole('button', { name: strings('show_map') }));
  expect(opened).toEqual([]);
  await tap('show_map');
  expect(opened).toEqual([{ name: 'MapScreen' }]);
});
