import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings, type TranslationKey } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { AddPrivateListingFormScreen } from './AddPrivateListingFormScreen';
import { PrivateListingListScreen } from './PrivateListingListScreen';

beforeEach(() => server.reset());

const press = async (name: TranslationKey) =>
  fireEvent.press(await screen.findByRole('button', { name: strings(name) }));

test('shows one error at a time, accepts the minimum price, and submits the listing once', async () => {
  await renderWithProviders(<AddPrivateListingFormScreen />, { as: 'owner' });
  await press('submit');
  await screen.findByText(strings('category_required'));
  expect(screen.queryByText(strings('deed_required'))).toBeNull();

  fireEvent.press(screen.getByText(strings('choose_category')));
  fireEvent.press(await screen.findByText('فيلا للبيع'));
  await press('ok');
  await screen.findByText(strings('deed_required'));
  expect(screen.queryByText(strings('category_required'))).toBeNull();
  fireEvent.changeText(screen.getByLabelText(strings('deed_code')), '310000000001');

  const price = screen.getByLabelText(strings('price'));
  const tooLow = strings('min_private_listing_price_error', { minPrice: 3000000 });
  for (const tooLowPrice of ['', '2999999', '3000000-']) {
    fireEvent.changeText(price, tooLowPrice);
    await press('submit');
    await screen.findByText(tooLow);
  }
  expect(screen.queryByText(strings('deed_required'))).toBeNull();
  fireEvent.changeText(price, '3000000');
  // The connection breaks before the response arrives. The listing has reached the server and must not be
  // sent again.
  await server.fail({ match: 'submitPrivateListing', isLost: true, once: true });
  await tap('submit');
  await press('agree');
  await screen.findByText(strings('network_error'));
  await tap('submit');
  await press('agree');
  await screen.findByText(strings('request_sent'));
  const sent = await server.requests('PrivateListing.submitPrivateListing');
  expect(sent.map(({ variables }) => variables)).toEqual([
    {
      type: 'commercial',
      category: 3,
      duration_in_months: -1,
      deed_id: '310000000001',
      content: '',
      price: 3000000,
    },
  ]);
});

test('loads private listings only for verified users', async () => {
  const getListingRequests = () => server.requests('PrivateListing.find');
  await renderWithProviders(<PrivateListingListScreen />, { as: 'newOwner' });
  expect(await getListingRequests()).toEqual([]);
  screen.unmount();
  await renderWithProviders(<PrivateListingListScreen />, { as: 'owner' });
  await waitFor(async () => expect(await getListingRequests()).toHaveLength(1));
});
