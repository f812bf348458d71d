import { configureStore } from '@reduxjs/toolkit';
import { File, Paths } from 'expo-file-system';
import { AppState } from 'react-native';
import { appStore, setAppStore } from '@/app/core/store';
import { returnToApp, sendAppToBackground, setClock } from '@/testing/clock';
import { deleteLeftoverMedia, restoreDraft, storeFormInBackground } from './draftCopy';
import { clearDraftsOfOtherUser, getCurrentDraftAccessor, newListingReducer } from './drafts';
import { emptyNewListing } from './newListing';

const params = { flow: 'daily-rent' };
const firstStep = { name: 'SelectCategoryScreen', params };
const secondStep = { name: 'UploadImagesScreen', params };
let mockRoutes: { name: string; params?: object }[];
let mockOnNavigate: () => void;
let unmount: (() => void) | undefined;
jest.mock('@/app/core/navigation', () => ({
  currentScreen: () => mockRoutes.at(-1)?.name,
  getStackRoutes: () => mockRoutes,
  navigationRef: {
    addListener: (_: string, listener: () => void) => {
      mockOnNavigate = listener;
      return jest.fn();
    },
  },
}));

/** Simulates an app start, with an empty Redux store. */
function start(userId?: number) {
  const signedIn = { user: userId ? { user_id: userId } : null };
  const auth = (state = signedIn, { type }: { type: string }) =>
    type === 'expired' ? { user: null } : state;
  const reducer = { newListing: newListingReducer, auth };
  setAppStore(configureStore({ reducer }) as unknown as typeof appStore);
  if (userId) appStore.dispatch(clearDraftsOfOtherUser(userId));
  jest.mocked(AppState.addEventListener).mockClear();
  unmount = storeFormInBackground();
}

async function leaveApp() {
  await sendAppToBackground();
  await new Promise(setImmediate);
}

beforeEach(() => {
  mockRoutes = [{ name: 'MapScreen' }, firstStep, secondStep];
});

const draft = getCurrentDraftAccessor('daily-rent');
const stored = { name: 'kitchen.jpg' };
const unsent = { localPath: 'file:///hall.jpg', isUploading: true };

async function endAtCamera(extension = 'jpeg') {
  start(7);
  await restoreDraft();
  draft.set({ price: '900', imgs: [stored, unsent], videos: [{ name: 'earlier.mp4' }] });
  await leaveApp();
  const photo = new File(Paths.cache, 'ImagePicker', `${Math.random()}.${extension}`);
  photo.create({ intermediates: true });
  photo.write('photo');
  return photo.uri;
}

test('restores the draft with the new photo, once, after Android ended the app while the camera was open', async () => {
  await endAtCamera();
  const localPath = await endAtCamera();
  // The user isn't known yet when the app reads the copy.
  start();
  const earlyResult = restoreDraft();
  start(7);
  expect(await earlyResult).toEqual([]);
  expect(await restoreDraft()).toEqual([firstStep, secondStep]);
  const isCutOff = true;
  expect(draft.read()).toMatchObject({
    price: '900',
    imgs: [stored, { ...unsent, isCutOff }, { localPath, isCutOff }],
  });
  start(7);
  expect(await restoreDraft()).toEqual([]);
});

test('does not resend a file whose upload finished after the user had swiped the app away', async () => {
  const localPath = await endAtCamera();
  mockRoutes = [];
  unmount?.();
  draft.set({ imgs: [stored, { ...unsent, isUploading: false, name: 'hall.jpg' }] });
  start(7);
  expect(await restoreDraft()).toEqual([firstStep, secondStep]);
  expect(draft.read().imgs).toMatchObject([stored, { name: 'hall.jpg' }, { localPath }]);
  expect(draft.read().imgs.map(({ isCutOff }) => isCutOff)).toEqual([undefined, undefined, true]);
});

test('a new video replaces the earlier video in the restored draft', async () => {
  const localPath = await endAtCamera('mp4');
  start(7);
  await restoreDraft();
  expect(draft.read()).toMatchObject({
    imgs: [stored, unsent],
    videos: [{ localPath, mime: 'video/mp4', isCutOff: true }],
  });
});

test('restores nothing for another user', async () => {
  await endAtCamera();
  start(8);
  expect(await restoreDraft()).toEqual([]);
  start(7);
  expect(await restoreDraft()).toEqual([]);
});

test('the next app start deletes old photos, unless a draft still needs them', async () => {
  const photo = new File(await endAtCamera());
  await deleteLeftoverMedia();
  expect(photo.exists).toBe(true);
  start(7);
  await restoreDraft();
  await deleteLeftoverMedia();
  expect(photo.exists).toBe(false);
});

test('restores the open form for an hour after Android ended the app in the background', async () => {
  start(7);
  mockRoutes.pop();
  await leaveApp();
  // A late response opens the next step.
  mockRoutes.push(secondStep);
  draft.set({ price: '900' });
  mockOnNavigate();
  await new Promise(setImmediate);
  start(7);
  // The user leaves the app again before it has restored the form.
  mockRoutes = [{ name: 'MapScreen' }];
  await leaveApp();
  await returnToApp();
  expect(await restoreDraft()).toEqual([firstStep, secondStep]);
  expect(draft.read().price).toBe('900');

  mockRoutes.push(firstStep);
  await leaveApp();
  await returnToApp();
  expect(await restoreDraft()).toEqual([]);

  await leaveApp();
  setClock(new Date(Date.now() + 3700000));
  expect(await restoreDraft()).toEqual([]);
  jest.useRealTimers();
});

test('restores no form whose listing was published, for example while the user pays its fee', async () => {
  start(7);
  draft.set({ price: '900' });
  draft.change(emptyNewListing());
  mockRoutes.push({ name: 'PaymentMethodScreen' });
  await leaveApp();
  start(7);
  expect(await restoreDraft()).toEqual([]);

  mockRoutes.pop();
  draft.set({ price: '900', sent: { at: 1, listing: {}, isPublished: true } });
  await leaveApp();
  start(7);
  expect(await restoreDraft()).toEqual([]);
});

test('gives a draft only to its user after the session has expired', async () => {
  start(7);
  draft.set({ price: '900' });
  appStore.dispatch({ type: 'expired' });
  await leaveApp();
  start();
  expect(await restoreDraft()).toEqual([]);
  start(8);
  expect(await restoreDraft()).toEqual([]);
  expect(draft.isEmpty()).toBe(true);
});

test('adds no picture that was taken on another step, for example of a document', async () => {
  mockRoutes.pop();
  await endAtCamera();
  start(7);
  expect(await restoreDraft()).toEqual([firstStep]);
  expect(draft.read().imgs).toHaveLength(2);
});

test('forgets changes to a published listing if its form cannot reopen', async () => {
  mockRoutes = [{ name: 'EditListingScreen', params: { listing: { id: 5 } } }];
  start(7);
  getCurrentDraftAccessor('edit-5').set({ price: '900' });
  await leaveApp();
  start(7);
  mockRoutes = [{ name: 'ListingScreen' }];
  expect(await restoreDraft()).toEqual([]);
  expect(getCurrentDraftAccessor('edit-5').isEmpty()).toBe(true);
});

test('keeps changes to a published listing when the user swipes the app away', async () => {
  const form = { name: 'EditListingScreen', params: { listing: { id: 5 } } };
  const draft = getCurrentDraftAccessor('edit-5');
  mockRoutes = [{ name: 'MapScreen' }, form];
  start(7);
  draft.set({ price: '900' });
  await leaveApp();
  unmount?.();
  // The form does this when it closes.
  draft.change(emptyNewListing());
  start(7);
  mockRoutes = [{ name: 'MapScreen' }];
  expect(await restoreDraft()).toEqual([form]);
  expect(draft.read().price).toBe('900');
});
