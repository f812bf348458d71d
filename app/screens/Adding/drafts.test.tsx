import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getById } from '@/app/api/listing';
import { currentScreen, openFromOutside } from '@/app/core/navigation';
import { draftOf } from '@/app/state';
import { backgroundUpload } from '@/app/state/backgroundUpload';
import { strings } from '@/app/texts';
import { photos } from '@/platform/photos';
import { storage } from '@/platform/storage';
import { startClient } from '@/testing/client';
import { enter, goBack, navigate, tap } from '@/testing/fingers';
import { settle } from '@/testing/network';
import { server } from '@/testing/server';
import { addPhotos } from './media/addMedia';

jest.mock('@/app/state/backgroundUpload', () => ({ backgroundUpload: jest.fn() }));

const APARTMENT_FOR_RENT = 1;

async function ownListing() {
  const { user_id } = server.person('owner');
  const own = [...server.world.listings.values()].find(
    (one) => one.user_id === user_id && one.category === APARTMENT_FOR_RENT && one.status === 0,
  );
  const listing = own && (await getById(own.id));
  if (!listing) throw new Error('The owner has no such listing');
  return listing;
}

const choose = async (name: string) => fireEvent.press(await screen.findByRole('radio', { name }));
const amount = () => screen.findByLabelText(strings('yearly_price'));

beforeEach(async () => {
  await server.reset();
  await startClient({ as: 'owner' });
});

test('a link to the adding of a listing begins that, and leaves what another way has begun', async () => {
  act(() => navigate('SelectCategoryScreen', { flow: 'daily-rent' }));
  await choose('شاليه');
  await waitFor(() => expect(screen.getByRole('button', { name: strings('next') })).toBeEnabled());
  act(() => openFromOutside(() => (navigate as (name: string) => void)('SelectCategoryScreen')));
  await screen.findByRole('radio', { name: 'شقة للإيجار' });
  expect(screen.getByRole('button', { name: strings('next') })).toBeDisabled();
  goBack();
  await waitFor(() => expect(screen.getByRole('radio', { name: 'شاليه' })).toBeChecked());
});

test('whoever edits a listing again while its change is on the way starts from that change', async () => {
  const listing = await ownListing();
  act(() => navigate('EditListingScreen', { listing }));
  await enter('yearly_price', '77000');
  const store = await server.hold('updateList');
  await tap('save');
  await waitFor(async () => expect(await server.requests('updateList')).toHaveLength(1));
  goBack();
  act(() => navigate('EditListingScreen', { listing }));
  await store();
  expect(await amount()).toHaveProp('value', '77,000');
});

test('no page takes a correction of a licensed listing that is on its way', async () => {
  act(() =>
    draftOf('licensed').set({ licenseNumber: '7100000001', advertiserId: '1044100002', price: '45000' }),
  );
  act(() => navigate('UploadImagesScreen', { flow: 'licensed' }));
  const photos = () => screen.findByRole('button', { name: strings('upload_image_or_video') });
  expect(await photos()).toBeEnabled();
  act(() => navigate('AddRegaPriceScreen'));
  const create = await server.hold('createFromNhc');
  await tap('next');
  await waitFor(async () => expect(await server.requests('createFromNhc')).toHaveLength(1));
  goBack();
  expect(await photos()).toBeDisabled();
  await create();
});

test('a half-filled listing is there again after another one was edited, with the photo that came late', async () => {
  let store = (_: string) => {};
  jest.mocked(backgroundUpload).mockReturnValueOnce(
    new Promise((resolve) => {
      store = resolve;
    }),
  );
  act(() => navigate('SelectCategoryScreen', { isFirstPage: true }));
  await choose('شقة للإيجار');
  await tap('next');
  await waitFor(() => expect(currentScreen()).toBe('UploadImagesScreen'));
  const photo = { path: 'file:///hall.jpg', mime: 'image/jpeg', height: 900 };
  act(() => addPhotos(draftOf('request'), [photo], { isSentAsTaken: true }));
  act(() => navigate('EntrySecondScreen'));
  await enter('yearly_price', '30000');

  const listing = await ownListing();
  act(() => openFromOutside(() => navigate('EditListingScreen', { listing })));
  await waitFor(async () => expect(await amount()).toHaveProp('value', listing.price?.toLocaleString('en')));
  await enter('yearly_price', '77000');
  store('stored.jpg');
  goBack();
  expect(await amount()).toHaveProp('value', '30,000');
  expect(draftOf('request').read()).toMatchObject({ price: '30000', imgs: [{ name: 'stored.jpg' }] });

  act(() => navigate('EditListingScreen', { listing }));
  expect(await amount()).toHaveProp('value', listing.price?.toLocaleString('en'));
});

test('a second press on the camera leaves the copy that an app which Android ends behind it needs', async () => {
  const shoot = jest.spyOn(photos, 'capture').mockResolvedValue(null);
  shoot.mockReturnValueOnce(new Promise(() => undefined));
  act(() => navigate('UploadImagesScreen'));
  await tap('add_image_from_camera');
  await waitFor(() => expect(shoot).toHaveBeenCalled());
  await tap('add_image_from_camera');
  await settle();
  expect(await storage.getItem('draft_at_camera')).toContain('UploadImagesScreen');
});
