import { configureStore } from '@reduxjs/toolkit';
import { File, Paths } from 'expo-file-system';
import { appConfig } from '@/app/core/config';
import { type appStore, setAppStore } from '@/app/core/store';
import { deleteLeftoverMedia, openCameraWithDraftBackup, restoreDraftAfterCamera } from './draftCameraCopy';
import { getCurrentDraftAccessor, newListingReducer } from './drafts';

const page = { name: 'UploadImagesScreen', params: { flow: 'daily-rent' } };
jest.mock('@/app/core/navigation', () => ({ currentEntry: () => ({ key: '1', ...page }) }));

/** Simulates an app start: replaces the Redux store with an empty one. */
function start(userId?: number) {
  const user = userId ? { user_id: userId } : null;
  const reducer = { newListing: newListingReducer, auth: () => ({ user }) };
  setAppStore(configureStore({ reducer }) as unknown as typeof appStore);
}

const draft = getCurrentDraftAccessor('daily-rent');
const stored = { name: 'kitchen.jpg' };
const unsent = { localPath: 'file:///hall.jpg', isUploading: true };

async function endAtCamera(extension = 'jpeg') {
  start(7);
  await restoreDraftAfterCamera();
  draft.set({ price: '900', imgs: [stored, unsent], videos: [{ name: 'earlier.mp4' }] });
  openCameraWithDraftBackup(draft, () => new Promise(() => undefined));
  await new Promise(setImmediate);
  const photo = new File(Paths.cache, 'ImagePicker', `${Math.random()}.${extension}`);
  photo.create({ intermediates: true });
  photo.write('photo');
  return photo.uri;
}

test('restores the draft with the new photo, once, after Android ended the app while the camera was open', async () => {
  await endAtCamera();
  const localPath = await endAtCamera();
  // Offline, a restored session has a token but no user yet.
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

test('a new video replaces the earlier video in the restored draft', async () => {
  const localPath = await endAtCamera('mp4');
  start(7);
  await restoreDraftAfterCamera();
  expect(draft.read()).toMatchObject({
    imgs: [stored, unsent],
    videos: [{ localPath, mime: 'video/mp4', isCutOff: true }],
  });
});

test('restores nothing for another user, and nothing after the camera has returned normally', async () => {
  await endAtCamera();
  start(8);
  expect(await restoreDraftAfterCamera()).toBeUndefined();
  start(7);
  expect(await restoreDraftAfterCamera()).toBeUndefined();
  await openCameraWithDraftBackup(draft, async () => 'photo');
  expect(await restoreDraftAfterCamera()).toBeUndefined();
});

test('the next app start deletes old photos, unless a draft still needs them', async () => {
  const photo = new File(await endAtCamera());
  await deleteLeftoverMedia();
  expect(photo.exists).toBe(true);
  start(7);
  await restoreDraftAfterCamera();
  await deleteLeftoverMedia();
  expect(photo.exists).toBe(false);
});
