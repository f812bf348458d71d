/*
 * Runs the whole app as the owner of a listing and checks that drafts don't disturb each other
 * when screens are opened, left or reopened at awkward moments. Requests go to the test server,
 * whose responses can be held back to keep a save or publication in progress while the test moves
 * between screens. Photo uploads are mocked separately, so a test can decide when one finishes.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getById } from '@/app/api/listing';
import { currentScreen, openFromOutside } from '@/app/core/navigation';
import { getCurrentDraftAccessor } from '@/app/state';
import { backgroundUpload } from '@/app/state/backgroundUpload';
import { strings } from '@/app/texts';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { enterText, goBack, navigate, tap } from '@/testing/userActions';
import { addAndUploadDraftPhotos } from './media/addMedia';

jest.mock('@/app/state/backgroundUpload', () => ({ backgroundUpload: jest.fn() }));

const APARTMENT_FOR_RENT = 1;

/**
 * Picks a listing from the server's data, then loads it through the app's own `getById`, so the
 * edit screen gets it in the form the app uses.
 */
async function findOwnListing() {
  const { user_id } = server.person('owner');
  const ownerListing = [...server.world.listings.values()].find(
    (candidate) =>
      candidate.user_id === user_id && candidate.category === APARTMENT_FOR_RENT && candidate.status === 0,
  );
  const listing = ownerListing && (await getById(ownerListing.id));
  if (!listing) throw new Error('The owner has no such listing');
  return listing;
}

const choose = async (name: string) => fireEvent.press(await screen.findByRole('radio', { name }));
const findPriceInput = () => screen.findByLabelText(strings('yearly_price'));

// The server is reset before the app renders, so the app doesn't load data that an earlier test
// changed.
beforeEach(async () => {
  await server.reset();
  await renderApp({ as: 'owner' });
});

test('starts a new draft when a link opens the first step, and keeps the draft of another flow', async () => {
  act(() => navigate('SelectCategoryScreen', { flow: 'daily-rent' }));
  await choose('شاليه');
  await waitFor(() => expect(screen.getByRole('button', { name: strings('next') })).toBeEnabled());
  // The cast allows the screen to be opened without params, and so without a flow.
  act(() => openFromOutside(() => (navigate as (name: string) => void)('SelectCategoryScreen')));
  await screen.findByRole('radio', { name: 'شقة للإيجار' });
  // The daily rent draft has a confirmed category at this point. A disabled button shows that the
  // newly opened step doesn't use it.
  expect(screen.getByRole('button', { name: strings('next') })).toBeDisabled();
  goBack();
  await waitFor(() => expect(screen.getByRole('radio', { name: 'شاليه' })).toBeChecked());
});

test('shows the new values if a listing is edited again while its last change is being saved', async () => {
  const listing = await findOwnListing();
  act(() => navigate('EditListingScreen', { listing }));
  await enterText('yearly_price', '77000');
  const releaseResponse = await server.hold('updateList');
  await tap('save');
  // The save must have reached the server before the user goes back, or the test would not cover a
  // change that is still being saved.
  await waitFor(async () => expect(await server.requests('updateList')).toHaveLength(1));
  goBack();
  act(() => navigate('EditListingScreen', { listing }));
  await releaseResponse();
  expect(await findPriceInput()).toHaveProp('value', '77,000');
});

test('locks all steps while a licensed listing is being published', async () => {
  // Fills the draft directly, so the test can skip the steps that come before the photos.
  act(() =>
    getCurrentDraftAccessor('licensed').set({
      licenseNumber: '7100000001',
      advertiserId: '1044100002',
      price: '45000',
    }),
  );
  // This step is opened before the price step so that `goBack` returns to it while the publication
  // is still held.
  act(() => navigate('UploadImagesScreen', { flow: 'licensed' }));
  const photos = () => screen.findByRole('button', { name: strings('upload_image_or_video') });
  expect(await photos()).toBeEnabled();
  act(() => navigate('AddRegaPriceScreen'));
  const releaseResponse = await server.hold('createFromNhc');
  await tap('next');
  await waitFor(async () => expect(await server.requests('createFromNhc')).toHaveLength(1));
  goBack();
  expect(await photos()).toBeDisabled();
  await releaseResponse();
});

test('keeps a half-filled draft and its pending photo upload while another listing is edited', async () => {
  // A promise runs its executor at once, so the real `resolve` replaces this placeholder as soon
  // as the mock is set up below.
  let finishUpload = (_: string) => {};
  jest.mocked(backgroundUpload).mockReturnValueOnce(
    new Promise((resolve) => {
      finishUpload = resolve;
    }),
  );
  act(() => navigate('SelectCategoryScreen', { isFirstPage: true }));
  await choose('شقة للإيجار');
  await tap('next');
  await waitFor(() => expect(currentScreen()).toBe('UploadImagesScreen'));
  const photo = { path: 'file:///hall.jpg', mime: 'image/jpeg', height: 900 };
  act(() => addAndUploadDraftPhotos(getCurrentDraftAccessor('request'), [photo], { skipResizing: true }));
  act(() => navigate('EntrySecondScreen'));
  await enterText('yearly_price', '30000');

  const listing = await findOwnListing();
  act(() => openFromOutside(() => navigate('EditListingScreen', { listing })));
  await waitFor(async () =>
    expect(await findPriceInput()).toHaveProp('value', listing.price?.toLocaleString('en')),
  );
  await enterText('yearly_price', '77000');
  // The upload ends while the edit screen is open. Its result must go into the `request` draft,
  // not into the listing being edited.
  finishUpload('stored.jpg');
  goBack();
  expect(await findPriceInput()).toHaveProp('value', '30,000');
  // The draft keeps the plain digits, while the input shows them with a thousands separator.
  expect(getCurrentDraftAccessor('request').read()).toMatchObject({
    price: '30000',
    imgs: [{ name: 'stored.jpg' }],
  });

  // The 77000 typed earlier was never saved, so the reopened form must show the stored price
  // again.
  act(() => navigate('EditListingScreen', { listing }));
  expect(await findPriceInput()).toHaveProp('value', listing.price?.toLocaleString('en'));
});
