import { act, screen, waitFor } from '@testing-library/react-native';
import type { UserSearch } from '@/app/api/requests';
import { appStore } from '@/app/core/store';
import { setUserSearchesMode, updateCategory, updateRegion } from '@/app/state';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { areaText, priceText } from './bounds';
import { UserSearchesScreen } from './UserSearchesScreen';
import { useFetchUserSearches } from './useFetchUserSearches';

beforeEach(() => server.reset());

test.each<[Partial<UserSearch>, string, string]>([
  [{}, '', ''],
  [{ area_gte: 200, price_lte: 2000000, price_gte: 500000 }, 'أقل مساحة 200 م²', '2,000,000 - 500,000 ريال'],
  [{ area_lte: 1500, area_gte: 0, price_lte: 90000 }, 'أعلى مساحة 1500 م²', 'السعر الأعلى 90,000 ريال'],
  [{ area_lte: 400, area_gte: 200, price_gte: 5000 }, '400 - 200 م²', 'السعر الأدنى 5,000 ريال'],
])('%j reads "%s" and "%s"', (request, area, price) => {
  expect([areaText(request), priceText(request)]).toEqual([area, price]);
});

let list: ReturnType<typeof useFetchUserSearches>;
function Probe() {
  list = useFetchUserSearches();
  return null;
}
const asked = async () => (await server.requests('findSearches')).map(({ variables }) => variables);
const stored = () => appStore.getState().listing.userSearches.map(({ user_search_id }) => user_search_id);
const settle = () => waitFor(() => expect(list.request.isFetching).toBe(false));

async function show(change: () => void) {
  act(change);
  await settle();
  return stored();
}

test('the list asks for one page after the other, beyond the last one too', async () => {
  await draw(<Probe />);
  const { dispatch } = appStore;
  await show(() => {
    dispatch(setUserSearchesMode('list'));
    dispatch(updateCategory({ category: 17 }));
  });
  for (const offset of [0, 10, 20]) {
    await waitFor(async () =>
      expect((await asked()).at(-1)).toEqual({ limit: 10, offset, filter: { category: 17 } }),
    );
    // While a page is on its way, no further one is asked for.
    await settle();
    act(() => list.loadMore());
  }
});

test('the stored requests are those of the region on the map, also when it comes back to one', async () => {
  await draw(<Probe />);
  await settle();
  expect(await asked()).toEqual([{ polygon: [] }]);
  const region = { latitude: 24.7, longitude: 46.7, latitudeDelta: 0.3, longitudeDelta: 0.3 };
  const move = (latitude: number) => () => {
    appStore.dispatch(updateRegion({ region: { ...region, latitude } }));
  };
  const here = await show(move(24.7));
  expect(here.length).toBeGreaterThan(0);
  expect(await show(move(21))).toEqual([]);
  expect(await show(move(24.7))).toEqual(here);
});

test('a map whose requests have failed says so, and asks for them again', async () => {
  await server.fail({ match: 'findSearches', status: 500, once: true });
  await draw(<UserSearchesScreen />, { route: 'UserSearchesScreen' });
  await screen.findByText(strings('requests_not_loaded'));
  await tap('retry');
  await waitFor(async () => expect(await asked()).toHaveLength(2));
  await waitFor(() => expect(screen.queryByText(strings('requests_not_loaded'))).not.toBeOnTheScreen());
});
