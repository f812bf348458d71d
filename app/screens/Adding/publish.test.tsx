import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentScreen, openFromOutside, openOnTop } from '@/app/core/navigation';
import { getCurrentDraftAccessor } from '@/app/state';
import { strings } from '@/app/texts';
import { addPhotoToFakeGallery } from '@/testing/device/photos';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { enterText, goBack, navigate, tap } from '@/testing/userActions';

test('publishes a listing with an uploaded photo and a price that was corrected during the request', async () => {
  const photo = await fetch(`${server.url}/images/living-1.jpg`);
  await addPhotoToFakeGallery('hall #1, 100%.jpg', new Uint8Array(await photo.arrayBuffer()));
  const before = server.world.listings.size;
  await renderApp({ as: 'owner' });
  navigate('SelectCategoryScreen', { isFirstPage: true });
  fireEvent.press(await screen.findByRole('radio', { name: 'شقة للإيجار' }));
  await tap('next');

  await tap('upload_image_or_video');
  await tap('upload_image');
  fireEvent.press(await screen.findByRole('button', { name: 'Camera (1)' }));
  fireEvent.press(await screen.findByRole('checkbox', { name: strings('image') }));
  await tap('attach');
  await screen.findByPlaceholderText(strings('enter_caption_here'));
  await tap('next');

  await screen.findByText(strings('choose_location'));
  const place = { center: [46.6753, 24.7136], zoom: 17, userInteraction: true };
  fireEvent(screen.getByTestId('map'), 'didFinishLoadingMap');
  fireEvent(screen.getByTestId('map'), 'regionDidChange', { nativeEvent: place });
  await tap('next');
  await tap('yes');
  await tap('next');
  await enterText('area', '120');
  await enterText('yearly_price', '30000');
  fireEvent.press(await screen.findByRole('checkbox'));
  await tap('next');
  const releaseResponse = await server.hold('createList');
  await tap('publish_now');
  await waitFor(async () => expect(await server.requests('createList')).toHaveLength(1));

  goBack();
  await enterText('yearly_price', '33000');
  await releaseResponse();
  await tap('next');
  await tap('publish_now');
  await waitFor(async () => expect(await server.requests('updateList')).toHaveLength(1));
  expect(server.world.listings.size).toBe(before + 1);
  const published = [...server.world.listings.values()].at(-1);
  expect(published?.price).toBe(33000);
  expect(server.world.files.get(`props/${published?.imgs?.[0]}`)?.type).toBe('image/jpeg');
});

test('starts an empty draft after a listing was published completely', async () => {
  await renderApp({ as: 'owner' });
  const draft = getCurrentDraftAccessor('daily-rent');
  const openFirstStep = async () => {
    navigate('SelectCategoryScreen', { isFirstPage: true, flow: 'daily-rent' });
    await screen.findByText(strings('choose_category'));
  };
  const sent = { at: 1, listing: {}, id: 5 };
  // The listing exists, but its deed or a correction may have been rejected, so the draft stays.
  act(() => draft.set({ price: '900', sent }));
  await openFirstStep();
  expect(draft.read().price).toBe('900');
  act(() => draft.set({ sent: { ...sent, isPublished: true } }));
  act(() => openFromOutside(() => openOnTop('MapScreen')));
  await openFirstStep();
  expect(draft.isEmpty()).toBe(true);
});

test('keeps the deed for a license while the user verifies their identity', async () => {
  await renderApp({ as: 'newOwner' });
  const draft = getCurrentDraftAccessor('licence-service');
  const validatedDeedDetails = { rega_deed_id: '310000000001' };
  act(() => draft.set({ validatedDeedDetails }));
  navigate('SelectCategoryScreen', { flow: 'licence-service' });
  fireEvent.press(await screen.findByRole('radio', { name: 'شقة للإيجار' }));
  await tap('VERIFY_IAM_SCREEN');
  await waitFor(() => expect(currentScreen()).toBe('IAMLoginScreen'));
  expect(draft.read()).toMatchObject({ category: -1, validatedDeedDetails });
});
