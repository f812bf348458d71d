import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentScreen, openFromOutside, openOnTop } from '@/app/core/navigation';
import { draftOf } from '@/app/state';
import { strings } from '@/app/texts';
import { startClient } from '@/testing/client';
import { addToGallery } from '@/testing/device/photos';
import { enter, goBack, navigate, tap } from '@/testing/fingers';
import { server } from '@/testing/server';

test('a photo of the phone reaches the store, and its listing bears it, and a price corrected on the way', async () => {
  const photo = await fetch(`${server.url}/images/living-1.jpg`);
  await addToGallery('hall #1, 100%.jpg', new Uint8Array(await photo.arrayBuffer()));
  const before = server.world.listings.size;
  await startClient({ as: 'owner' });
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
  await enter('area', '120');
  await enter('yearly_price', '30000');
  fireEvent.press(await screen.findByRole('checkbox'));
  await tap('next');
  const publish = await server.hold('createList');
  await tap('publish_now');
  await waitFor(async () => expect(await server.requests('createList')).toHaveLength(1));

  goBack();
  await enter('yearly_price', '33000');
  await publish();
  await tap('next');
  await tap('publish_now');
  await waitFor(async () => expect(await server.requests('updateList')).toHaveLength(1));
  expect(server.world.listings.size).toBe(before + 1);
  const published = [...server.world.listings.values()].at(-1);
  expect(published?.price).toBe(33000);
  expect(server.world.files.get(`props/${published?.imgs?.[0]}`)?.type).toBe('image/jpeg');
});

test('the next listing does not take the place of one that is published', async () => {
  await startClient({ as: 'owner' });
  const draft = draftOf('daily-rent');
  const begin = async () => {
    navigate('SelectCategoryScreen', { isFirstPage: true, flow: 'daily-rent' });
    await screen.findByText(strings('choose_category'));
  };
  const sent = { at: 1, listing: {}, id: 5 };
  // Its deed, or a correction, may have been refused.
  act(() => draft.set({ price: '900', sent }));
  await begin();
  expect(draft.read().price).toBe('900');
  act(() => draft.set({ sent: { ...sent, isPublished: true } }));
  act(() => openFromOutside(() => openOnTop('MapScreen')));
  await begin();
  expect(draft.isEmpty()).toBe(true);
});

test('an ordered license outlives the proof of identity that the category asks for', async () => {
  await startClient({ as: 'newOwner' });
  const draft = draftOf('licence-service');
  const validatedDeedDetails = { rega_deed_id: '310000000001' };
  act(() => draft.set({ validatedDeedDetails }));
  navigate('SelectCategoryScreen', { flow: 'licence-service' });
  fireEvent.press(await screen.findByRole('radio', { name: 'شقة للإيجار' }));
  await tap('VERIFY_IAM_SCREEN');
  await waitFor(() => expect(currentScreen()).toBe('IAMLoginScreen'));
  expect(draft.read()).toMatchObject({ category: -1, validatedDeedDetails });
});
