import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { MyListings } from './MyListings';

test('shows the listings of the last selected filter, even if an earlier response arrives later', async () => {
  await renderWithProviders(<MyListings />, { as: 'broker' });
  const findFilter = (name: RegExp) => screen.findByRole('radio', { name });
  await findFilter(new RegExp(`${strings('for_rent')} \\([1-9]`));

  const respondToFirst = await server.hold('getMyListings');
  fireEvent.press(await findFilter(new RegExp(strings('for_sale'))));
  await waitFor(async () => expect(await server.requests('Listing.getMyListings')).toHaveLength(2));
  fireEvent.press(await findFilter(new RegExp(strings('for_rent'))));
  const titles = (kind: 'for_rent' | 'for_sale') => screen.queryAllByText(new RegExp(`${strings(kind)}$`));
  await waitFor(() => expect(titles('for_rent')).not.toHaveLength(0));
  await respondToFirst();
  expect(titles('for_rent')).not.toHaveLength(0);
  expect(titles('for_sale')).toEqual([]);
});
