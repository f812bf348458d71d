import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { server } from '@/testing/server';
import { MyListings } from './MyListings';

test('of two filters the last one counts, whichever answer comes first', async () => {
  await draw(<MyListings />, { as: 'broker' });
  const filter = (name: RegExp) => screen.findByRole('radio', { name });
  await filter(new RegExp(`${strings('for_rent')} \\([1-9]`));

  const answerFirst = await server.hold('getMyListings');
  fireEvent.press(await filter(new RegExp(strings('for_sale'))));
  await waitFor(async () => expect(await server.requests('Listing.getMyListings')).toHaveLength(2));
  fireEvent.press(await filter(new RegExp(strings('for_rent'))));
  const titles = (kind: 'for_rent' | 'for_sale') => screen.queryAllByText(new RegExp(`${strings(kind)}$`));
  await waitFor(() => expect(titles('for_rent')).not.toHaveLength(0));
  await answerFirst();
  expect(titles('for_rent')).not.toHaveLength(0);
  expect(titles('for_sale')).toEqual([]);
});
