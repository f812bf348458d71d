import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings, type TranslationKey } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { AddPrivateListingFormScreen } from './AddPrivateListingFormScreen';
import { PrivateListingListScreen } from './PrivateListingListScreen';

beforeEach(() => server.reset());

const press = async (name: TranslationKey) =>
  fireEvent.press(await screen.findByRole('button', { name: strings(name) }));

test('the errors come one after the other, and the least price is taken, once', async () => {
  await draw(<AddPrivateListingFormScreen />, { as: 'owner' });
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
  for (const typed of ['', '2999999', '3000000-']) {
    fireEvent.changeText(price, typed);
    await press('submit');
    await screen.findByText(tooLow);
  }
  expect(screen.queryByText(strings('deed_required'))).toBeNull();
  fireEvent.changeText(price, '3000000');
  // The line breaks before the answer: what has reached the server is not sent again.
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

test('private listings are asked for by proven identities alone', async () => {
  const asked = () => server.requests('PrivateListing.find');
  await draw(<PrivateListingListScreen />, { as: 'newOwner' });
  expect(await asked()).toEqual([]);
  screen.unmount();
  await draw(<PrivateListingListScreen />, { as: 'owner' });
  await waitFor(async () => expect(await asked()).toHaveLength(1));
});
