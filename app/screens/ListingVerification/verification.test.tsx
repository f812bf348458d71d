import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getById } from '@/app/api/listing';
import { UploadSingleImage } from '@/app/components';
import { navigationRef } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { startClient } from '@/testing/client';
import { draw } from '@/testing/draw';
import { enter, navigate, tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { ListingVerificationInfoModal } from './ListingVerificationInfoModal';
import { SelectMyUniqueListingScreen } from './unique/SelectMyUniqueListingScreen';
import { VerifyOwnerIdentityScreen } from './unique/VerifyOwnerIdentityScreen';
import { VerifyUniqueListingScreen } from './unique/VerifyUniqueListingScreen';

beforeEach(() => server.reset());

async function findOwnListing() {
  const { user_id } = server.person('owner');
  const own = [...server.world.listings.values()].find((one) => one.user_id === user_id && !one.verified);
  const listing = own && (await getById(own.id));
  if (!listing) throw new Error('The owner has nothing to verify');
  return listing;
}

const press = (key: Parameters<typeof strings>[0]) =>
  fireEvent.press(screen.getByRole('button', { name: strings(key) }));

test('what a deed lacks is told one by one; a complete one leads back to the verified listing', async () => {
  const listing = await findOwnListing();
  const page = { listing, listings: [listing] };
  await startClient({ as: 'owner' });
  act(() => navigate('OwnerListingScreen', page));
  act(() => navigate('ListingVerificationScreen', { listing }));
  await tap('enter_lisitng_information_directly');
  await screen.findByLabelText(strings('deed_code'));
  const type = (key: 'deed_code' | 'owner_id', text: string) =>
    fireEvent.changeText(screen.getByLabelText(strings(key)), text);
  const complains = async (key: Parameters<typeof strings>[0]) => {
    press('submit');
    await screen.findByText(strings(key));
  };

  type('owner_id', '104410000');
  await complains('verification_error_owner_id_invalid');
  type('owner_id', ' 1044100002 ');
  await complains('verification_error_deed_img_invalid');
  screen.UNSAFE_getByType(UploadSingleImage).props.onUpload?.(Promise.resolve('deed.jpg'));
  for (const deed of ['310000000', '3100000000000001', '31000000000l']) {
    type('deed_code', deed);
    await complains('verification_error_deed_code_invalid');
  }
  expect(await server.requests('Listing.addDeedInfo')).toHaveLength(0);

  type('deed_code', '310000000001');
  press('submit');
  await screen.findByText(strings('information_sent_confirm'));
  expect(navigationRef.getRootState()?.routes.map(({ name, params }) => ({ name, params }))).toEqual([
    { name: 'MapScreen' },
    { name: 'OwnerListingScreen', params: page },
  ]);
  expect(server.world.listings.get(listing.id)?.verified).toBe(1);
  await waitFor(async () => expect(await server.requests('getListingDetails')).toHaveLength(2));
});

test.each([
  ['an unverified listing', { ownership: 0 }, 0, 'verify', 'ListingVerificationScreen'],
  ['a verified listing', { ownership: 1 }, 1, 'continue', 'VerifyUniqueListingScreen'],
  ['a verified listing, for a member of the office', null, 1, 'continue', 'VerifyUniqueListingScreen'],
] as const)('the way to a unique listing, from %s', async (_, verifyingStatus, verified, step, name) => {
  const listing = { ...(await findOwnListing()), verified };
  const listingDetails = verifyingStatus && ({ verifyingStatus } as never);
  const { opened } = await draw(
    <ListingVerificationInfoModal listing={listing} listingDetails={listingDetails} />,
    { as: 'owner' },
  );
  press(
    step === 'verify' ? 'unique_listing_no_verification_verify' : 'unique_listing_with_verification_continue',
  );
  await waitFor(() => expect(opened).toEqual([{ name, params: { listing } }]));
});

test.each([
  ['a wrong one stops before the fee', false, []],
  ['a missing answer does not', null, ['PaymentMethodScreen']],
])('the code of the property’s owner: %s', async (_, verifyIdentityOtp, screens) => {
  const params = { listing: await findOwnListing() };
  const { opened } = await draw(<VerifyUniqueListingScreen />, {
    as: 'owner',
    route: 'VerifyUniqueListingScreen',
    params,
  });
  await server.fail({
    match: 'User.verifyIdentityOtp',
    body: JSON.stringify({ data: { User: { verifyIdentityOtp } } }),
  });
  await enter('unique_listing_verify_otp_page_enter_otp', '123456');
  await tap('unique_listing_verify_otp_page_next');
  if (!screens.length) await screen.findByText(strings('error_something_wrong'));
  await waitFor(() => expect(opened.map(({ name }) => name)).toEqual(screens));
  expect(await server.requests('Listing.getUniqueListingFee')).toHaveLength(screens.length);
});

test('the owner’s number may be pasted as an address book writes it', async () => {
  const params = { listing: await findOwnListing() };
  await draw(<VerifyOwnerIdentityScreen />, { as: 'owner', route: 'VerifyOwnerIdentityScreen', params });
  await enter('request_owner_approval_text', '+966 51 234 5678');
  await server.fail({ match: 'User.shareUniqueListingOwnerLink', body: '{}', once: true });
  await tap('request_owner_approval_submit');
  await screen.findByText(strings('error_something_wrong'));
  await tap('request_owner_approval_submit');
  await screen.findByText(strings('request_owner_approval_success_sms_msg'));
  const [, sent] = await server.requests('User.shareUniqueListingOwnerLink');
  expect(sent?.variables).toEqual({ listing_id: params.listing.id, owner_phone: '512345678' });
});

test('a copy is reported together with the unique listing that it copies', async () => {
  const copy = await findOwnListing();
  const params = { listing: copy };
  await draw(<SelectMyUniqueListingScreen />, { as: 'broker', route: 'SelectMyUniqueListingScreen', params });
  fireEvent.press(await screen.findByText(/ريال/));
  await tap('yes');
  await screen.findByText(strings('reported'));
  const [report] = await server.requests('Listing.reportUniqueListing');
  const own = [...server.world.listings.values()].find(
    (one) => one.user_id === server.person('broker').user_id && one.unique_listing,
  );
  expect(report?.variables).toEqual({ listing_id: own?.id, reported_listing_id: copy.id });
});
