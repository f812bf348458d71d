import { configureStore } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { appConfig } from '@/app/core/config';
import { setAuthFailureHandler } from '@/app/core/request';
import { notifySessionChange } from '@/app/core/session';
import { appStore, setAppStore } from '@/app/core/store';
import { type UploadEvent, uploads } from '@/platform/upload';
import { toast } from '@/ui-kit';
import { authReducer } from './auth';
import { backgroundUpload, cancelBackgroundUpload } from './backgroundUpload';
import { clearDraftsOfOtherUser, newListingReducer } from './drafts';
import { generalReducer } from './general';
import { loggedOut } from './signOut';

jest.mock('@/ui-kit', () => ({ toast: jest.fn() }));
jest.mock('@/platform/upload', () => ({
  uploads: { notifies: jest.fn(() => false), start: jest.fn(), cancel: jest.fn() },
}));

const video = { path: 'file:///dcim/tour.mp4', folder: 'videos' } as const;
const fetchMock = jest.fn();
const signed = (file_name: string) => {
  const data = { User: { getUploadObjectSignedUrl: { url: `https://store/${file_name}`, file_name } } };
  return new Response(JSON.stringify({ data }));
};
const progressOf = (path: string) => appStore.getState().general.backgroundUploads[path]?.progress;
let requestedUrls: Promise<string>[] = [];
const nextTurn = () => new Promise(setImmediate);
/** Simulates an event of the upload with the given index. */
const report = (index: number, event: UploadEvent) =>
  jest.mocked(uploads.start).mock.calls[index]?.[1](event);

beforeEach(() => {
  jest.clearAllMocks();
  globalThis.fetch = fetchMock.mockReset();
  for (const name of ['one.mp4', 'two.mp4']) fetchMock.mockResolvedValueOnce(signed(name));
  let id = 0;
  requestedUrls = [];
  jest.mocked(uploads.start).mockImplementation(({ getUrl }, listener) => {
    const url = getUrl();
    url.catch((error) => listener({ type: 'error', error }));
    requestedUrls.push(url);
    return String(id++);
  });
  const reducer = { general: generalReducer, auth: authReducer, newListing: newListingReducer };
  setAppStore(configureStore({ reducer }) as unknown as typeof appStore);
  appConfig.tokens.auth.current = 'token';
});

it('uploads a file only once, and again after its upload was cancelled', async () => {
  const fileName = backgroundUpload(video);
  await expect(backgroundUpload(video)).resolves.toBeUndefined();
  await nextTurn();
  report(0, { type: 'progress', percent: 50 });
  expect(progressOf(video.path)).toBe(0.5);
  appStore.dispatch(loggedOut());
  expect(progressOf(video.path)).toBe(0.5);
  report(0, { type: 'completed', status: 200 });
  await expect(fileName).resolves.toBe('one.mp4');
  expect(progressOf(video.path)).toBe(1);

  await expect(backgroundUpload(video)).resolves.toBeUndefined();
  await cancelBackgroundUpload(video.path);
  backgroundUpload(video);
  await nextTurn();
  await expect(Promise.all(requestedUrls)).resolves.toEqual([
    'https://store/one.mp4',
    'https://store/two.mp4',
  ]);
});

it('ignores late events of a cancelled upload', async () => {
  backgroundUpload(video);
  await nextTurn();
  await cancelBackgroundUpload(video.path);
  const second = backgroundUpload(video);
  await nextTurn();
  report(0, { type: 'cancelled' });
  report(1, { type: 'completed', status: 200 });
  await expect(second).resolves.toBe('two.mp4');
});

it('shows an error if an upload fails, and allows another attempt', async () => {
  const fileName = backgroundUpload(video);
  await nextTurn();
  report(0, { type: 'error', error: new Error('403') });
  await expect(fileName).rejects.toThrow('403');
  expect(progressOf(video.path)).toBeUndefined();
  fetchMock.mockReset().mockRejectedValue(new Error('offline'));
  await expect(backgroundUpload(video)).rejects.toThrow('offline');
  expect(toast).toHaveBeenCalledTimes(2);
  await expect(backgroundUpload({ ...video, path: '/film.mov' })).resolves.toBeUndefined();
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

it('shows no toast for a failed upload if a system notification reports the failure', async () => {
  jest.mocked(uploads.notifies).mockReturnValueOnce(true);
  const fileName = backgroundUpload(video);
  await nextTurn();
  report(0, { type: 'error', error: new Error('403') });
  await expect(fileName).rejects.toThrow('403');
  expect(toast).not.toHaveBeenCalled();
});

it('returns the file name of the last attempt, and requests no URL after the user has changed', async () => {
  const fileName = backgroundUpload(video);
  await nextTurn();
  const getUrl = jest.mocked(uploads.start).mock.lastCall?.[0].getUrl;
  await expect(getUrl?.()).resolves.toBe('https://store/two.mp4');
  report(0, { type: 'completed', status: 200 });
  await expect(fileName).resolves.toBe('two.mp4');
  appStore.dispatch({ type: 'auth/userChanged', payload: { user_id: 2 } });
  await expect(getUrl?.()).rejects.toThrow('session');
  expect(fetchMock).toHaveBeenCalledTimes(2);
});

function signIn(user_id: number) {
  appConfig.tokens.auth.current = 'new';
  appStore.dispatch({ type: 'auth/userChanged', payload: { user_id } });
  appStore.dispatch(clearDraftsOfOtherUser(user_id));
}

it('ends the session if the server rejects the token, and sends all files when the user returns', async () => {
  jest.spyOn(console, 'info').mockImplementation();
  signIn(1);
  const endSession = jest.fn().mockImplementationOnce(() => {
    appConfig.tokens.auth.current = null;
    notifySessionChange();
  });
  setAuthFailureHandler(endSession);
  const rejection = () => new Response(JSON.stringify({ AuthError: true }), { status: 401 });
  let sendLateRejection = () => {};
  const lateRejection = new Promise<Response>((resolve) => (sendLateRejection = () => resolve(rejection())));
  fetchMock.mockReset().mockReturnValueOnce(lateRejection).mockResolvedValueOnce(rejection());
  const isWanted = () => true;
  const names = ['/kitchen.jpg', '/bath.jpg'].map((path) =>
    backgroundUpload({ path, folder: 'props', isWanted }),
  );
  await waitFor(() => expect(endSession).toHaveBeenCalledWith('new', false));
  appStore.dispatch(loggedOut());
  // A photo that has just been resized.
  names.push(backgroundUpload({ path: '/hall.jpg', folder: 'props', isWanted }));
  await nextTurn();

  fetchMock.mockReset().mockImplementation(async () => signed('stored'));
  signIn(2);
  await nextTurn();
  expect(uploads.start).toHaveBeenCalledTimes(3);
  signIn(1);
  sendLateRejection();
  await waitFor(() => expect(uploads.start).toHaveBeenCalledTimes(6));
  for (const index of [3, 4, 5]) report(index, { type: 'completed', status: 200 });
  await expect(Promise.all(names)).resolves.toEqual(['stored', 'stored', 'stored']);
});
