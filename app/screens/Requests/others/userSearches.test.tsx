import { act, screen, waitFor } from '@testing-library/react-native';
import type { UserSearch } from '@/app/api/requests';
import { appStore } from '@/app/core/store';
import { setUserSearchesMode, updateCategory, updateRegion } from '@/app/state';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { formatAreaRange, formatPriceRange } from './formatRanges';
import { UserSearchesScreen } from './UserSearchesScreen';
import { useFetchUserSearches } from './useFetchUserSearches';

beforeEach(() => server.reset());

test.each<[Partial<UserSearch>, string, string]>([
  [{}, '', ''],
  [{ area_gte: 200, price_lte: 2000000, price_gte: 500000 }, 'أقل مساحة 200 م²', '2,000,000 - 500,000 ريال'],
  [{ area_lte: 1500, area_gte: 0, price_lte: 90000 }, 'أعلى مساحة 1500 م²', 'السعر الأعلى 90,000 ريال'],
  [{ area_lte: 400, area_gte: 200, price_gte: 5000 }, '400 - 200 م²', 'السعر الأدنى 5,000 ريال'],
])('formats the area and price of %j as "%s" and "%s"', (request, area, price) => {
  expect([formatAreaRange(request), formatPriceRange(request)]).toEqual([area, price]);
});

let list: ReturnType<typeof useFetchUserSearches>;
function Probe() {
  list = useFetchUserSearches();
  return null;
}
const getSentVariables = async () =>
  (await server.requests('findSearches')).map(({ variables }) => variables);
const getStoredIds = () =>
  appStore.getState().listing.userSearches.map(({ user_search_id }) => user_search_id);
const waitForResults = () => waitFor(() => expect(list.request.isFetching).toBe(false));

async function applyChange(change: () => void) {
  act(change);
  await waitForResults();
  return getStoredIds();
}

test('requests one page after the other for the list, even after the last page', async () => {
  await renderWithProviders(<Probe />);
  const { dispatch } = appStore;
  await applyChange(() => {
    dispatch(setUserSearchesMode('list'));
    dispatch(updateCategory({ category: 17 }));
  });
  for (const offset of [0, 10, 20]) {
    await waitFor(async () =>
      expect((await getSentVariables()).at(-1)).toEqual({ limit: 10, offset, filter: { category: 17 } }),
    );
    // The next page is requested only after the current page has loaded.
    await waitForResults();
    act(() => list.loadMore());
  }
});

test('stores the requests of the visible region, also when the map returns to an earlier region', async () => {
  await renderWithProviders(<Probe />);
  await waitForResults();
  expect(await getSentVariables()).toEqual([{ polygon: [] }]);
  const region = { latitude: 24.7, longitude: 46.7, latitudeDelta: 0.3, longitudeDelta: 0.3 };
  const move = (latitude: number) => () => {
    appStore.dispatch(updateRegion({ region: { ...region, latitude } }));
  };
  const requestIds = await applyChange(move(24.7));
  expect(requestIds.length).toBeGreaterThan(0);
  expect(await applyChange(move(21))).toEqual([]);
  expect(await applyChange(move(24.7))).toEqual(requestIds);
});

test('shows an error on the map when the requests fail to load, and loads them again', async () => {
  await server.fail({ match: 'findSearches', status: 500, once: true });
  await renderWithProviders(<UserSearchesScreen />, { route: 'UserSearchesScreen' });
  await screen.findByText(strings('requests_not_loaded'));
  await tap('retry');
  await waitFor(async () => expect(await getSentVariables()).toHaveLength(2));
  await waitFor(() => expect(screen.queryByText(strings('requests_not_loaded'))).not.toBeOnTheScreen());
});
