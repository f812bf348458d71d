import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ListingSummary } from '@/app/components/listing';
import { strings } from '@/app/texts';
import { waitForResponses } from '@/testing/network';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { tap } from '@/testing/userActions';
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

test('the next page of expired listings skips none, however many were restored before', async () => {
  const { user_id } = server.person('seeker');
  const [sample] = server.world.listings.values();
  for (let id = 1; sample && id <= 60; id++) {
    server.world.listings.set(id, { ...sample, id, user_id, status: 1 });
  }
  await renderWithProviders(<MyListings />, { as: 'seeker' });
  await tap('expired_ads', 'radio');
  const [restore] = await screen.findAllByText(strings('reopen_ad'));
  if (restore) fireEvent.press(restore);
  await screen.findByText(strings('reopen_ad_success'));
  const expectNextPage = async (...offsets: number[]) => {
    const [row] = screen.getAllByText(strings('reopen_ad'));
    await act(async () => row && fireEvent(row, 'endReached'));
    await waitFor(async () =>
      expect((await server.requests('expiredListings')).map(({ variables }) => variables)).toEqual(
        offsets.map((from) => ({ from })),
      ),
    );
    await waitForResponses();
  };
  await expectNextPage(0, 19);
  const [row] = screen.UNSAFE_getAllByType(ListingSummary);
  for (let count = 0; count < 20; count++) row?.props.onRestore?.();
  await expectNextPage(0, 19, 19);
});
