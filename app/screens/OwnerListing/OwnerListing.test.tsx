import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { getById } from '@/app/api/listing';
import { navigationRef } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { strings, type TranslationKey } from '@/app/texts';
import { draw } from '@/testing/draw';
import { navigate } from '@/testing/fingers';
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

test('a home at a place without an address opens, too', async () => {
  const [own] = ownedBy('broker');
  Object.assign(own ?? {}, { address: null });
  await openPage('broker', own?.id);
  await button('refresh_ad');
});

test('a paid promotion is paused and goes on', async () => {
  const id = ownedBy('broker')[0]?.id ?? 0;
  server.promote(id, 5000);
  await openPage('broker', id);
  fireEvent.press(await button('pause'));
  fireEvent.press(await button('resume'));
  expect(await screen.findByText(/\(5000/)).toBeTruthy();
});

test('a member of an office is offered nothing that needs what only its manager gets to know', async () => {
  const { user_id } = server.person('member');
  const id = [...server.world.listings.values()].find((one) => one.employee_user_id === user_id)?.id ?? 0;
  const asked = (await server.requests('getListingDetails')).length;
  server.promote(id, 5000);
  await openPage('member', id);
  fireEvent.press(await button('resume'));
  await button('pause');
  fireEvent.press(await button('unique_listing'));
  expect(appStore.getState().general).toMatchObject({
    isGlobalModalOpen: true,
    globalModalType: 'listing-verification-info',
  });
  expect(screen.queryByText(strings('listing_stats'))).toBeNull();
  expect(await server.requests('getListingDetails')).toHaveLength(asked);
});

test('a refresh that the server does not confirm is told', async () => {
  await openPage('broker');
  await server.fail({ match: 'Listing.refresh', body: '{"data":{"Listing":{"refresh":null}}}', once: true });
  fireEvent.press(await button('refresh_ad'));
  expect(await screen.findByText(strings('error_something_wrong'))).toBeTruthy();
});

test.each([
  ['is open', {}, ['promote_ad', 'unique_listing']],
  ['is closed', { status: 1 }, []],
  ['has lost its license', { status: 10 }, []],
  ['is not published', { published: 0 }, []],
  ['is unique already', { unique_listing: 1 }, ['promote_ad']],
] as const)('what makes a listing seen is sold only where it helps: one that %s', async (_, state, sold) => {
  const [own] = ownedBy('broker');
  Object.assign(own ?? {}, { status: 0, published: 1, unique_listing: 0, ...state });
  await openPage('broker', own?.id);
  // This tile comes with the details of the listing, as the last of them.
  await button('listing_stats');
  const isSold = (name: TranslationKey) => screen.queryByRole('button', { name: strings(name) });
  expect((['promote_ad', 'unique_listing'] as const).filter(isSold)).toEqual(sold);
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

async function openFirstOfTwo() {
  const [first, second] = await Promise.all(ownedBy('broker').map(({ id }) => getById(id)));
  if (!first || !second) throw new Error('The broker needs two listings');
  const params = { listingId: first.id, listings: [first, second] };
  await draw(<OwnerListingScreen />, { as: 'broker', route: 'OwnerListingScreen', params });
  return { first, second };
}

test('a refresh that ends late does not bring its listing back', async () => {
  const { second } = await openFirstOfTwo();
  const refreshTile = await button('refresh_ad');
  const refresh = await server.hold('Listing.refresh');
  fireEvent.press(refreshTile);
  fireEvent.press(await button('next'));
  await refresh();
  await screen.findByText(strings('refresh_ad_success'));
  expect(screen.getAllByText(new RegExp(String(second.id))).length).toBeGreaterThan(0);
});

test('an unconfirmed deletion is told; a late one leaves the reader with the next listing', async () => {
  const { first, second } = await openFirstOfTwo();
  // Questions below have such a button, too: the menu stands before them, the dialog behind.
  const pressDelete = (place: number) =>
    fireEvent.press(
      screen.getAllByRole('button', { name: strings('delete') }).at(place) as ReactTestInstance,
    );
  const confirmDeletion = async () => {
    fireEvent.press(await button('options'));
    await button('owner_notes');
    pressDelete(0);
    await screen.findAllByText(strings('delete_confirmation'));
    pressDelete(-1);
  };
  await server.fail({ match: 'Listing.close', body: '{"data":{"Listing":{"close":null}}}', once: true });
  await confirmDeletion();
  await screen.findByText(strings('error_something_wrong'));

  const close = await server.hold('Listing.close');
  const left = jest.spyOn(navigationRef, 'reset');
  await confirmDeletion();
  fireEvent.press(await button('next'));
  await close();
  await screen.findByText(strings('action_edit_ad_close_success'));
  expect(server.world.listings.get(first.id)?.status).toBe(1);
  expect(screen.getAllByText(new RegExp(String(second.id))).length).toBeGreaterThan(0);
  expect(left).not.toHaveBeenCalled();
});
