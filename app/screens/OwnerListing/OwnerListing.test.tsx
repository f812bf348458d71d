import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { getById } from '@/app/api/listing';
import { navigationRef } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { strings, type TranslationKey } from '@/app/texts';
import { waitForResponses } from '@/testing/network';
import { renderApp } from '@/testing/renderApp';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { type Account, server } from '@/testing/server';
import { enterText, navigate, tap } from '@/testing/userActions';
import { BoostListingModal } from './boost/BoostListingModal';
import { OwnerListingScreen } from './OwnerListingScreen';

const ownedBy = (account: Account) => {
  const { user_id } = server.person(account);
  return [...server.world.listings.values()].filter(
    (listing) => listing.user_id === user_id && listing.status === 0 && !listing.daily_rentable,
  );
};
const button = (name: TranslationKey) => screen.findByRole('button', { name: strings(name) });

function openScreen(as: Account, listingId = ownedBy(as)[0]?.id) {
  const params = { listingId };
  return renderWithProviders(<OwnerListingScreen />, { as, route: 'OwnerListingScreen', params });
}

test('reloads the listing when the screen is opened again for the same listing', async () => {
  const id = ownedBy('broker')[0]?.id ?? 0;
  await openScreen('broker', id);
  await button('refresh_ad');
  const requestCount = (await server.requests('Listing.get')).length;
  act(() => navigate('OwnerListingScreen', { listingId: id }));
  await waitFor(async () => expect(await server.requests('Listing.get')).toHaveLength(requestCount + 1));
});

test('opens a listing without an address', async () => {
  const [ownListing] = ownedBy('broker');
  Object.assign(ownListing ?? {}, { address: null });
  await openScreen('broker', ownListing?.id);
  await button('refresh_ad');
});

test('pauses and resumes a paid promotion', async () => {
  const id = ownedBy('broker')[0]?.id ?? 0;
  server.promoteListing(id, 5000);
  await openScreen('broker', id);
  fireEvent.press(await button('pause'));
  fireEvent.press(await button('resume'));
  expect(await screen.findByText(/\(5000/)).toBeTruthy();
});

test('does not load listing details for office members, and hides the services that need them', async () => {
  const { user_id } = server.person('member');
  const id =
    [...server.world.listings.values()].find((listing) => listing.employee_user_id === user_id)?.id ?? 0;
  const requestCount = (await server.requests('getListingDetails')).length;
  server.promoteListing(id, 5000);
  await openScreen('member', id);
  fireEvent.press(await button('resume'));
  await button('pause');
  fireEvent.press(await button('unique_listing'));
  expect(appStore.getState().general).toMatchObject({
    isGlobalModalOpen: true,
    globalModalType: 'listing-verification-info',
  });
  expect(screen.queryByText(strings('listing_stats'))).toBeNull();
  expect(await server.requests('getListingDetails')).toHaveLength(requestCount);
});

test('a refresh shows the new time even if reloading fails, and keeps a note that the user is writing', async () => {
  const [ownListing] = ownedBy('broker');
  Object.assign(ownListing ?? {}, { last_update: 1 });
  await renderApp({ as: 'broker' });
  act(() => navigate('OwnerListingScreen', { listingId: ownListing?.id }));
  const refreshTile = await button('refresh_ad');
  const refresh = await server.hold('Listing.refresh');
  fireEvent.press(refreshTile);
  await tap('options');
  await tap('owner_notes');
  await waitFor(() => expect(screen.getByLabelText(strings('owner_note_content'))).toBeEnabled());
  await enterText('owner_note_content', 'Paint the door');
  await server.fail({ match: 'Listing.get', status: 500 });
  await refresh();
  expect(screen.getByLabelText(strings('owner_note_content'))).toHaveProp('value', 'Paint the door');
  expect(screen.getByText(/ثوان/)).toBeTruthy();
  await server.reset();
});

/** Returns the broker's listings as a list contains them. None has been refreshed for long. */
async function renderAppWithOldListings() {
  const owned = ownedBy('broker');
  for (const listing of owned) Object.assign(listing, { last_update: 1 });
  await renderApp({ as: 'broker' });
  const listings = await Promise.all(owned.map(({ id }) => getById(id)));
  return listings.filter((listing) => listing !== null);
}

const holdListing = (listing?: object) =>
  server.hold('getListing', { body: JSON.stringify({ data: { Listing: { get: listing } } }) });

test('a refresh shows the new time even if the reload after "next" completes later', async () => {
  const listings = await renderAppWithOldListings();
  act(() => navigate('OwnerListingScreen', { listing: listings[0], listings }));
  await button('refresh_ad');
  await waitForResponses();
  const load = await holdListing(listings[1]);
  await tap('next');
  await tap('refresh_ad');
  await screen.findByText(/ثوان/);
  await load();
  await waitForResponses();
  expect(screen.getByText(/ثوان/)).toBeTruthy();
});

test('a refresh shows the new time even if the listing’s first request completes later', async () => {
  const listings = await renderAppWithOldListings();
  const [listing] = listings;
  const load = await holdListing(listing);
  act(() => navigate('OwnerListingScreen', { listing, listings }));
  await tap('next');
  await tap('refresh_ad');
  await screen.findByText(/ثوان/);
  await tap('previous');
  await waitFor(() => expect(screen.queryByText(/ثوان/)).toBeNull());
  await tap('refresh_ad');
  await screen.findByText(/ثوان/);
  await load();
  await waitForResponses();
  expect(screen.getByText(/ثوان/)).toBeTruthy();
});

test('shows an error if the server does not confirm a refresh', async () => {
  await openScreen('broker');
  await server.fail({ match: 'Listing.refresh', body: '{"data":{"Listing":{"refresh":null}}}', once: true });
  fireEvent.press(await button('refresh_ad'));
  expect(await screen.findByText(strings('error_something_wrong'))).toBeTruthy();
});

test.each([
  ['is open', {}, ['promote_ad', 'unique_listing']],
  ['is closed', { status: 1 }, []],
  ['has an expired license', { status: 10 }, []],
  ['is not published', { published: 0 }, []],
  ['is already unique', { unique_listing: 1 }, ['promote_ad']],
] as const)('offers only useful promotions for a listing that %s', async (_, state, offered) => {
  const [ownListing] = ownedBy('broker');
  Object.assign(ownListing ?? {}, { status: 0, published: 1, unique_listing: 0, ...state });
  await openScreen('broker', ownListing?.id);
  // The stats tile appears last, after the listing's details have loaded.
  await button('listing_stats');
  const isOffered = (name: TranslationKey) => screen.queryByRole('button', { name: strings(name) });
  expect((['promote_ad', 'unique_listing'] as const).filter(isOffered)).toEqual(offered);
});

test('passes the listing’s id to the payment for a promotion', async () => {
  const { opened } = await renderWithProviders(<BoostListingModal listingId={7} category={3} />, {
    as: 'broker',
  });
  fireEvent.press(await screen.findByText(/119/));
  const pkg = expect.objectContaining({ type_id: 'boost_7_days_7', value: 119 });
  await waitFor(() =>
    expect(opened).toEqual([{ name: 'PaymentMethodScreen', params: { isOldMethod: true, pkg } }]),
  );
});

test('asks for an unpaid listing fee, and reports the owner’s choice', async () => {
  const id = ownedBy('owner')[0]?.id;
  const { opened } = await openScreen('owner', id);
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
  await renderWithProviders(<OwnerListingScreen />, { as: 'broker', route: 'OwnerListingScreen', params });
  return { first, second };
}

test('keeps showing the next listing when a refresh of the previous listing completes', async () => {
  const { second } = await openFirstOfTwo();
  const refreshTile = await button('refresh_ad');
  const refresh = await server.hold('Listing.refresh');
  fireEvent.press(refreshTile);
  fireEvent.press(await button('next'));
  await refresh();
  await screen.findByText(strings('refresh_ad_success'));
  expect(screen.getAllByText(new RegExp(String(second.id))).length).toBeGreaterThan(0);
});

test('shows an error for an unconfirmed deletion, and keeps showing the next listing after a late deletion', async () => {
  const { first, second } = await openFirstOfTwo();
  // Presses a "delete" button by index: 0 is in the menu, -1 in the dialog, the others belong to questions.
  const pressDelete = (index: number) =>
    fireEvent.press(
      screen.getAllByRole('button', { name: strings('delete') }).at(index) as ReactTestInstance,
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
  const resetNavigation = jest.spyOn(navigationRef, 'reset');
  await confirmDeletion();
  fireEvent.press(await button('next'));
  await close();
  await screen.findByText(strings('action_edit_ad_close_success'));
  expect(server.world.listings.get(first.id)?.status).toBe(1);
  expect(screen.getAllByText(new RegExp(String(second.id))).length).toBeGreaterThan(0);
  expect(resetNavigation).not.toHaveBeenCalled();
});
