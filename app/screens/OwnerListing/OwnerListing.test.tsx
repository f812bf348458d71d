import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getById } from '@/app/api/listing';
import { navigate } from '@/app/core/navigation';
import { strings, type TranslationKey } from '@/app/texts';
import { draw } from '@/testing/draw';
import { type Account, server } from '@/testing/server';
import { BoostListingModal } from './boost/BoostListingModal';
import { OwnerListingScreen } from './OwnerListingScreen';

const ownedBy = (account: Account) => {
  const { user_id } = server.person(account);
  return [...server.world.listings.values()].filter(
    (listing) => listing.user_id === user_id && listing.status === 0 && !listing.daily_rentable,
  );
};
const button = (name: TranslationKey) => screen.findByRole('button', { name: strings(name) });

function openPage(as: Account, listingId = ownedBy(as)[0]?.id) {
  const params = { listingId };
  return draw(<OwnerListingScreen />, { as, route: 'OwnerListingScreen', params });
}

test('opened once more for the listing that it shows, the page asks for it anew', async () => {
  const id = ownedBy('broker')[0]?.id ?? 0;
  await openPage('broker', id);
  await button('refresh_ad');
  const asked = (await server.requests('Listing.get')).length;
  act(() => navigate('OwnerListingScreen', { listingId: id }));
  await waitFor(async () => expect(await server.requests('Listing.get')).toHaveLength(asked + 1));
});

test('a paid promotion is paused and goes on', async () => {
  const id = ownedBy('broker')[0]?.id ?? 0;
  server.promote(id, 5000);
  await openPage('broker', id);
  fireEvent.press(await button('pause'));
  fireEvent.press(await button('resume'));
  expect(await screen.findByText(/\(5000/)).toBeTruthy();
});

test('a refresh that the server does not confirm is told', async () => {
  await openPage('broker');
  await server.fail({ match: 'Listing.refresh', body: '{"data":{"Listing":{"refresh":null}}}', once: true });
  fireEvent.press(await button('refresh_ad'));
  expect(await screen.findByText(strings('unknown_error'))).toBeTruthy();
});

test('the chosen promotion names its listing in the payment', async () => {
  const { opened } = await draw(<BoostListingModal listingId={7} category={3} />, { as: 'broker' });
  fireEvent.press(await screen.findByText(/119/));
  const pkg = expect.objectContaining({ type_id: 'boost_7_days_7', value: 119 });
  await waitFor(() =>
    expect(opened).toEqual([{ name: 'PaymentMethodScreen', params: { isOldMethod: true, pkg } }]),
  );
});

test('a listing whose fee is open asks for it, and reports the answer', async () => {
  const id = ownedBy('owner')[0]?.id;
  const { opened } = await openPage('owner', id);
  fireEvent.press(await screen.findByText('ادفع الآن'));
  await waitFor(() => expect(opened.map(({ name }) => name)).toEqual(['PaymentMethodScreen']));
  await waitFor(async () => {
    const [reported] = await server.requests('Listing.logListingSpaceFeesActions');
    expect(reported?.variables).toMatchObject({ listing_id: id, action: 'pay' });
  });
});

test('a refresh that ends late does not bring its listing back', async () => {
  const [first, second] = await Promise.all(ownedBy('broker').map(({ id }) => getById(id)));
  if (!first || !second) throw new Error('The broker needs two listings');
  const params = { listingId: first.id, listings: [first, second] };
  await draw(<OwnerListingScreen />, { as: 'broker', route: 'OwnerListingScreen', params });
  const refreshTile = await button('refresh_ad');
  const refresh = await server.hold('Listing.refresh');
  fireEvent.press(refreshTile);
  fireEvent.press(await button('next'));
  await refresh();
  await screen.findByText(strings('refresh_ad_success'));
  expect(screen.getAllByText(new RegExp(String(second.id))).length).toBeGreaterThan(0);
});
