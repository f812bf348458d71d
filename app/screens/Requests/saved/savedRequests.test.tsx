import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { SavedSearch } from '@/app/api/requests';
import { appStore } from '@/app/core/store';
import type { WhereInput } from '@/app/domain';
import { updateCategory, updateIsPhotoOnly, updateRegion, updateSingleFilter } from '@/app/state';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, tap } from '@/testing/userActions';
import { NewOrderAddDescription } from '../create/NewOrderAddDescription';
import { MyOrdersScreen } from './MyOrdersScreen';
import { SearchDetails } from './SearchDetails';

beforeEach(() => server.reset());

const request: SavedSearch = {
  create_time: 1,
  category: 1,
  district_id: null,
  description: 'near the school',
  where: '{}',
  location: null,
  expiration_time: null,
};
const getCountedCriteria = async () =>
  (await server.requests('Search.count')).map(({ variables }) => (variables as { where: WhereInput }).where);

test('shows how many listings match a request, and opens them after a press on the count', async () => {
  const where = { beds: { eq: 3 } };
  const search = { ...request, where: JSON.stringify(where), category: -2 };
  const { opened } = await renderWithProviders(<SearchDetails search={search} />);
  const name = new RegExp(`^${strings('verified_owner')} \\(\\d+\\)$`);
  fireEvent.press(await screen.findByRole('button', { name }));
  // Without a district, the listings of the whole country are counted.
  expect(await getCountedCriteria()).toContainEqual({ ...where, category: { eq: -2 } });
  const params = { where, category: -2, districtId: null, location: null, listingTypes: 'verified_owner' };
  expect(opened).toEqual([{ name: 'OrdersListScreen', params }]);
});

test.each(['null', 'no JSON', '[]'])(
  'shows only the text of a request whose criteria are %s',
  async (where) => {
    await renderWithProviders(<SearchDetails search={{ ...request, where }} />);
    screen.getByText('near the school');
    expect(screen.queryByText(strings('matched_listings'))).toBeNull();
  },
);

test('creates a request for the center of the map, and lists the request until it is deleted', async () => {
  await renderWithProviders(<NewOrderAddDescription />, { as: 'seeker' });
  const { dispatch } = appStore;
  dispatch(updateCategory({ category: 1 }));
  dispatch(updateSingleFilter({ key: 'beds', value: 3 }));
  dispatch(updateIsPhotoOnly({ isPhotoOnly: true }));
  dispatch(
    updateRegion({ region: { latitude: 24.8, longitude: 46.6, latitudeDelta: 0.1, longitudeDelta: 0.1 } }),
  );
  await enterText('description', 'quiet');
  await tap('submit');
  await screen.findByText(strings('subscribed_success'));
  const [sentRequest] = await server.requests('User.createSearch');
  expect(sentRequest?.variables).toEqual({
    location: { lat: expect.closeTo(24.8), lng: expect.closeTo(46.6) },
    category: 1,
    where: { price: { gte: 1, lte: 1e12 }, beds: { eq: 3 }, has_img: { eq: 1 } },
    third_party: true,
    description: 'quiet',
  });

  await renderWithProviders(<MyOrdersScreen />, { as: 'seeker' });
  await screen.findByText('quiet');
  await tap('delete');
  await tap('yes');
  await screen.findByText(strings('no_alerts_msg'));
  await waitFor(() => expect(screen.queryByText('quiet')).not.toBeOnTheScreen());
});
