import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getById } from '@/app/api/listing';
import { UploadSingleImage } from '@/app/components';
import { navigationRef } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { renderApp } from '@/testing/renderApp';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, navigate, tap } from '@/testing/userActions';
import { ListingVerificationInfoModal } from './ListingVerificationInfoModal';
import { SelectMyUniqueListingScreen } from './unique/SelectMyUniqueListingScreen';
import { VerifyOwnerIdentityScreen } from './unique/VerifyOwnerIdentityScreen';
import { VerifyUniqueListingScreen } from './unique/VerifyUniqueListingScreen';

beforeEach(() => server.reset());

async function findOwnListing() {
  const { user_id } = server.person('owner');
  const ownListing = [...server.world.listings.values()].find(
    (listing) => listing.user_id === user_id && !listing.verified,
  );
  const listing = ownListing && (await getById(ownListing.id));
  if (!listing) throw new Error('The owner has nothing to verify');
  return listing;
}

const press = (key: Parameters<typeof strings>[0]) =>
  fireEvent.press(screen.getByRole('button', { name: strings(key) }));

test('shows one deed error at a time, then returns to the listing once the deed is valid', async () => {
  const listing = await findOwnListing();
  const params = { listing, listings: [listing] };
  await renderApp({ as: 'owner' });
  act(() => navigate('OwnerListingScreen', params));
  act(() => navigate('ListingVerificationScreen', { listing }));
  await tap('enter_lisitng_information_directly');
  await screen.findByLabelText(strings('deed_code'));
  const type = (key: 'deed_code' | 'owner_id', text: string) =>
    fireEvent.changeText(screen.getByLabelText(strings(key)), text);
  const expectError = async (key: Parameters<typeof strings>[0]) => {
    press('submit');
    await screen.findByText(strings(key));
  };

  type('owner_id', '104410000');
  await expectError('verification_error_owner_id_invalid');
  type('owner_id', ' 1044100002 ');
  await expectError('verification_error_deed_img_invalid');
  screen.UNSAFE_getByType(UploadSingleImage).props.onUpload?.(Promise.resolve('deed.jpg'));
  for (const deed of ['310000000', '3100000000000001', '31000000000l']) {
    type('deed_code', deed);
    await expectError('verification_error_deed_code_invalid');
  }
  expect(await server.requests('Listing.addDeedInfo')).toHaveLength(0);

  type('deed_code', '310000000001');
  press('submit');
  await screen.findByText(strings('information_sent_confirm'));
  expect(navigationRef.getRootState()?.routes.map(({ name, params }) => ({ name, params }))).toEqual([
    { name: 'MapScreen' },
    { name: 'OwnerListingScreen', params },
  ]);
  expect(server.world.listings.get(listing.id)?.verified).toBe(1);
  await waitFor(async () => expect(await server.requests('getListingDetails')).toHaveLength(2));
});

test.each([
  ['an unverified listing', { ownership: 0 }, 0, 'verify', 'ListingVerificationScreen'],
  ['a verified listing', { ownership: 1 }, 1, 'continue', 'VerifyUniqueListingScreen'],
  ['a verified listing, as an office member', null, 1, 'continue', 'VerifyUniqueListingScreen'],
] as const)(
  'offers the next step towards a unique listing, for %s',
  async (_, verifyingStatus, verified, step, name) => {
    const listing = { ...(await findOwnListing()), verified };
    const listingDetails = verifyingStatus && ({ verifyingStatus } as never);
    const { opened } = await renderWithProviders(
      <ListingVerificationInfoModal listing={listing} listingDetails={listingDetails} />,
      { as: 'owner' },
    );
    press(
      step === 'verify'
        ? 'unique_listing_no_verification_verify'
        : 'unique_listing_with_verification_continue',
    );
    await waitFor(() => expect(opened).toEqual([{ name, params: { listing } }]));
  },
);

test.each([
  ['stops before the payment if the code is wrong', false, []],
  ['continues to the payment if the response is empty', null, ['PaymentMethodScreen']],
])('checking the owner’s code %s', async (_, verifyIdentityOtp, screens) => {
  const params = { listing: await findOwnListing() };
  const { opened } = await renderWithProviders(<VerifyUniqueListingScreen />, {
    as: 'owner',
    route: 'VerifyUniqueListingScreen',
    params,
  });
  await server.fail({
    match: 'User.verifyIdentityOtp',
    body: JSON.stringify({ data: { User: { verifyIdentityOtp } } }),
  });
  await enterText('unique_listing_verify_otp_page_enter_otp', '123456');
  await tap('unique_listing_verify_otp_page_next');
  if (!screens.length) await screen.findByText(strings('error_something_wrong'));
  await waitFor(() => expect(opened.map(({ name }) => name)).toEqual(screens));
  expect(await server.requests('Listing.getUniqueListingFee')).toHaveLength(screens.length);
});

test('accepts the owner’s phone number with country code and spaces', async () => {
  const params = { listing: await findOwnListing() };
  await renderWithProviders(<VerifyOwnerIdentityScreen />, {
    as: 'owner',
    route: 'VerifyOwnerIdentityScreen',
    params,
  });
  await enterText('request_owner_approval_text', '+966 51 234 5678');
  await server.fail({ match: 'User.shareUniqueListingOwnerLink', body: '{}', once: true });
  await tap('request_owner_approval_submit');
  await screen.findByText(strings('error_something_wrong'));
  await tap('request_owner_approval_submit');
  await screen.findByText(strings('request_owner_approval_success_sms_msg'));
  const [, sent] = await server.requests('User.shareUniqueListingOwnerLink');
  expect(sent?.variables).toEqual({ listing_id: params.listing.id, owner_phone: '512345678' });
});

test('reports a copy together with the unique listing that was copied', async () => {
  const copy = await findOwnListing();
  const params = { listing: copy };
  await renderWithProviders(<SelectMyUniqueListingScreen />, {
    as: 'broker',
    route: 'SelectMyUniqueListingScreen',
    params,
  });
  fireEvent.press(await screen.findByText(/ريال/));
  await tap('yes');
  await screen.findByText(strings('reported'));
  const [report] = await server.requests('Listing.reportUniqueListing');
  const ownListing = [...server.world.listings.values()].find(
    (listing) => listing.user_id === server.person('broker').user_id && listing.unique_listing,
  );
  expect(report?.variables).toEqual({ listing_id: ownListing?.id, reported_listing_id: copy.id });
});
