import { configureStore } from '@reduxjs/toolkit';
import { File, Paths } from 'expo-file-system';
import { appConfig } from '@/app/core/config';
import { type appStore, setAppStore } from '@/app/core/store';
import { deleteOldMedia, restoreDraftAfterCamera, withCopy } from './draftAtCamera';
import { draftOf, newListingReducer } from './drafts';

const page = { name: 'UploadImagesScreen', params: { flow: 'daily-rent' } };
jest.mock('@/app/core/navigation', () => ({ currentEntry: () => ({ key: '1', ...page }) }));

/** Nothing that the app held in memory is there any more. */
function start(userId?: number) {
  const user = userId ? { user_id: userId } : null;
  const reducer = { newListing: newListingReducer, auth: () => ({ user }) };
  setAppStore(configureStore({ reducer }) as unknown as typeof appStore);
}

const draft = draftOf('daily-rent');
const stored = { name: 'kitchen.jpg' };
const unsent = { localPath: 'file:///hall.jpg', isUploading: true };

async function endAtCamera(kind = 'jpeg') {
  start(7);
  await restoreDraftAfterCamera();
  draft.set({ price: '900', imgs: [stored, unsent], videos: [{ name: 'earlier.mp4' }] });
  withCopy(draft, () => new Promise(() => undefined));
  await new Promise(setImmediate);
  const photo = new File(Paths.cache, 'ImagePicker', `${Math.random()}.${kind}`);
  photo.create({ intermediates: true });
  photo.write('photo');
  return photo.uri;
}

test('who comes back from the camera to an app that was ended finds the draft with the photo, once', async () => {
  await endAtCamera();
  const localPath = await endAtCamera();
  // Without a connection the stored login has no user yet.
  appConfig.tokens.auth.current = 'token';
  start();
  expect(await restoreDraftAfterCamera()).toBeUndefined();
  start(7);
  expect(await restoreDraftAfterCamera()).toEqual(page);
  const isCutOff = true;
  expect(draft.read()).toMatchObject({
    price: '900',
    imgs: [stored, { ...unsent, isCutOff }, { localPath, isCutOff }],
  });
  start(7);
  expect(await restoreDraftAfterCamera()).toBeUndefined();
});

test('a film is there, too, in the place of the earlier one', async () => {
  const localPath = await endAtCamera('mp4');
  start(7);
  await restoreDraftAfterCamera();
  expect(draft.read()).toMatchObject({
    imgs: [stored, unsent],
    videos: [{ localPath, mime: 'video/mp4', isCutOff: true }],
  });
});

test('nobody else finds it, and none is left when the camera has come back to the app', async () => {
  await endAtCamera();
  start(8);
  expect(await restoreDraftAfterCamera()).toBeUndefined();
  start(7);
  expect(await restoreDraftAfterCamera()).toBeUndefined();
  await withCopy(draft, async () => 'photo');
  expect(await restoreDraftAfterCamera()).toBeUndefined();
});

test('the next start deletes old photos, unless a draft waits for them', async () => {
  const photo = new File(await endAtCamera());
  await deleteOldMedia();
  expect(photo.exists).toBe(true);
  start(7);
  await restoreDraftAfterCamera();
  await deleteOldMedia();
  expect(photo.exists).toBe(false);
});
