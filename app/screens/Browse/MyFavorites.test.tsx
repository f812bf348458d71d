import { screen, waitFor } from '@testing-library/react-native';
import { ListingSummary } from '@/app/components/listing';
import { appStore } from '@/app/core/store';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { MyFavorites } from './MyFavorites';

test('the first page of favorites tells the whole app about all of them', async () => {
  const ids = [...server.world.listings.keys()].slice(0, 25);
  server.person('seeker').favs = ids;
  await renderWithProviders(<MyFavorites isMapShown={false} />, { as: 'seeker' });
  await waitFor(() =>
    expect(Object.keys(appStore.getState().listing.favorite).map(Number).sort()).toEqual(ids.sort()),
  );
  expect(await server.requests('getFavs')).toHaveLength(1);
});

test.each([
  ['fails', { status: 500 }],
  ['is slow', { delay: 10000 }],
])('the list appears even if the request for the ids of all favorites %s', async (_, fault) => {
  await server.reset();
  server.person('seeker').favs = [...server.world.listings.keys()].slice(0, 1);
  await server.fail({ match: 'getFavIDs', ...fault });
  await renderWithProviders(<MyFavorites isMapShown={false} />, { as: 'seeker' });
  await waitFor(() => expect(screen.UNSAFE_queryAllByType(ListingSummary)).toHaveLength(1));
  expect(Object.keys(appStore.getState().listing.favorite).map(Number)).toEqual(server.person('seeker').favs);
});
