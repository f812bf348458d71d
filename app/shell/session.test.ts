import { setUserId } from '@react-native-firebase/analytics';
import { setUser } from '@sentry/react-native';
import { Directory, File, Paths } from 'expo-file-system';
import { addToRecentCalls, fetchUser, getPublicInfo, getRecentCalls } from '@/app/api/users';
import { appConfig } from '@/app/core/config';
import { queryClient } from '@/app/core/queryClient';
import { neverSettleAfterSessionChange, setExpiredUserAndNotify } from '@/app/core/session';
import { getFromStorage, setInStorage } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import type { Listing, User } from '@/app/domain';
import {
  addToFollowedSimilarListing,
  favoritesKey,
  fetchAuthState,
  fetchFavorite,
  fetchLoggedInStatus,
  followedSimilarListingsKey,
  getPIdFromMsgId,
  login,
  logout,
  openGlobalModal,
  resetAuthState,
  saveFavorites,
  setFollowedSimilarListings,
  setIsAppReady,
  tokenKey,
  updateUser,
  userKey,
} from '@/app/state';
import { toast } from '@/ui-kit';
import { registerAppCallbacks } from './registerAppCallbacks';
import { navigateToChatScreenIfMsgIdIncluded } from './startup/Notification';
import { createAppStore } from './store';

const mockAuthFailure: { handler?: (token: string) => void } = {};
jest.mock('@/app/core/request', () => ({
  setAuthFailureHandler: (handler: (token: string) => void) => {
    mockAuthFailure.handler = handler;
  },
}));
jest.mock('@/app/api/users', () => ({
  ...jest.requireActual('@/app/api/users/recentCalls'),
  fetchUser: jest.fn(),
  setLogout: jest.fn(async () => undefined),
  getPublicInfo: jest.fn(),
}));
jest.mock('@/ui-kit', () => ({ toast: jest.fn(), setAppCallbacks: jest.fn(), colors: {} }));

const person = (user_id: number) => ({ user_id, name: `Person ${user_id}` }) as User;
const mockedFetchUser = jest.mocked(fetchUser);
const signedIn = () => appStore.getState().auth.user?.user_id;

beforeEach(async () => {
  jest.clearAllMocks();
  createAppStore();
  registerAppCallbacks();
  appConfig.tokens.auth.current = null;
  setExpiredUserAndNotify(undefined);
  await setInStorage(tokenKey, 'first');
  await setInStorage(userKey, person(1));
});

// Cached queries have timers that would keep Jest running.
afterAll(() => queryClient.clear());

describe('restoring a session', () => {
  it('shows the stored user first, then the user from the server', async () => {
    let resolveUser: (user: User) => void = () => undefined;
    mockedFetchUser.mockReturnValueOnce(
      new Promise((resolve) => {
        resolveUser = resolve;
      }),
    );
    const done = fetchAuthState();
    await new Promise(setImmediate);
    expect(signedIn()).toBe(1);
    resolveUser({ ...person(1), name: 'Renamed' });
    await done;
    expect(appStore.getState().auth.user?.name).toBe('Renamed');
    expect(await getFromStorage(userKey)).toMatchObject({ name: 'Renamed' });
  });

  it('keeps the session when the request for the user fails', async () => {
    mockedFetchUser.mockRejectedValueOnce(new Error('500'));
    await fetchAuthState();
    expect(signedIn()).toBe(1);
    expect(await getFromStorage(tokenKey)).toBe('first');
  });

  it('does not sign in a user who has signed out meanwhile', async () => {
    mockedFetchUser.mockImplementationOnce(async () => {
      appStore.dispatch(logout());
      return person(1);
    });
    await fetchAuthState();
    expect(signedIn()).toBeUndefined();
    expect(appConfig.tokens.auth.current).toBeNull();
  });

  it('keeps the sessions of two browser tabs apart', async () => {
    appStore.dispatch(login({ token: 'first', user: person(1) }));
    await setInStorage(tokenKey, 'other tab');
    await setInStorage(userKey, person(2));
    mockedFetchUser.mockImplementationOnce(async (token) => ({ ...person(1), name: `User of ${token}` }));
    await fetchAuthState();
    expect(appStore.getState().auth.user?.name).toBe('User of first');
    appStore.dispatch(resetAuthState());
    await new Promise((resolve) => setTimeout(resolve, 100));
    await fetchAuthState();
    expect(signedIn()).toBeUndefined();
    expect(await getFromStorage(tokenKey)).toBe('other tab');
    expect(await getFromStorage(userKey)).toMatchObject(person(2));
    appStore.dispatch(login({ token: 'again', user: person(1) }));
    await new Promise(setImmediate);
    expect(await getFromStorage(userKey)).toMatchObject(person(1));
  });
});

it('accepts updates only for the signed-in user', () => {
  appStore.dispatch(updateUser({ user: person(1) }));
  expect(signedIn()).toBeUndefined();
  appStore.dispatch(login({ token: 'second', user: person(2) }));
  appStore.dispatch(fetchLoggedInStatus({ user: person(1) }));
  expect(signedIn()).toBe(2);
  appStore.dispatch(fetchLoggedInStatus({ user: { ...person(2), name: 'New' } }));
  expect(appStore.getState().auth.user?.name).toBe('New');
});

it.each([
  ['a new token of the same user', 'outlives', () => login({ token: 'new', user: person(1) })],
  ['another user', 'ends with', () => login({ token: 'second', user: person(2) })],
  ['a sign-out', 'ends with', logout],
  ['a rejected token', 'ends with', resetAuthState],
])(
  'when the session changes because of %s, a pending request %s the old session',
  async (_, outcome, change) => {
    appStore.dispatch(login({ token: 'first', user: person(1) }));
    const settled = jest.fn();
    neverSettleAfterSessionChange(Promise.reject(new Error('late'))).catch(settled);
    appStore.dispatch(change() as ReturnType<typeof logout>);
    await new Promise(setImmediate);
    expect(settled).toHaveBeenCalledTimes(outcome === 'outlives' ? 1 : 0);
  },
);

it('signs out once when the server rejects the current token, but not when it rejects an older token', async () => {
  appStore.dispatch(login({ token: 'second', user: person(2) }));
  await new Promise(setImmediate);
  mockAuthFailure.handler?.('first');
  expect(signedIn()).toBe(2);
  mockAuthFailure.handler?.('second');
  mockAuthFailure.handler?.('second');
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(signedIn()).toBeUndefined();
  expect(toast).toHaveBeenCalledTimes(1);
  expect(await getFromStorage(tokenKey)).toBe('');
});

it.each([logout, resetAuthState])('%p removes the user from reports and cached files', async (signOut) => {
  mockedFetchUser.mockResolvedValueOnce({
    ...person(1),
    phone: 500000001,
    android_intercom_hmac: 'secret',
  });
  await fetchAuthState();
  expect(await getFromStorage(userKey)).toMatchObject({ user_id: 1, android_intercom_hmac: null });
  const documents = new Directory(Paths.cache, 'documents');
  documents.create();
  new File(documents, 'contract.pdf').write('');
  appStore.dispatch(signOut());
  await new Promise(setImmediate);
  expect(setUser).toHaveBeenLastCalledWith(null);
  expect(setUserId).toHaveBeenLastCalledWith(expect.anything(), null);
  expect(documents.exists).toBe(false);
});

it('sign-out removes the user’s queries and keeps public queries and startup state', () => {
  appStore.dispatch(login({ token: 'second', user: person(2) }));
  appStore.dispatch(setIsAppReady());
  appStore.dispatch(openGlobalModal({ type: 'report-user', params: { userId: 5 } }));
  queryClient.setQueryData(['getReviews', { user_id: 2 }], 'mine');
  queryClient.setQueryData(['getCities'], 'everybody');
  appStore.dispatch(logout());
  expect(appStore.getState().general).toMatchObject({ isAppReady: true, isGlobalModalOpen: false });
  expect(queryClient.getQueryData(['getReviews', { user_id: 2 }])).toBeUndefined();
  expect(queryClient.getQueryData(['getCities'])).toBe('everybody');
});

it('keeps favorites and followed listings after sign-out and restart, and clears them for another user', async () => {
  const settled = () => new Promise(setImmediate);
  const lists = async () => {
    await settled();
    const { favorite, followedSimilarListings } = appStore.getState().listing;
    expect(await getFromStorage(favoritesKey)).toEqual(favorite);
    expect(await getFromStorage(followedSimilarListingsKey)).toEqual(followedSimilarListings);
    return [favorite, followedSimilarListings];
  };
  const mine = [{ 5: 1700000000000 }, [6]] as const;
  appStore.dispatch(login({ token: 'first', user: person(1) }));
  await settled();
  await addToRecentCalls({ id: 7 } as Listing);
  appStore.dispatch(saveFavorites(mine[0]));
  appStore.dispatch(addToFollowedSimilarListing({ listingId: 6 }));
  appStore.dispatch(logout());
  expect(await lists()).toEqual(mine);

  createAppStore();
  appStore.dispatch(fetchFavorite({ favorite: mine[0] }));
  appStore.dispatch(setFollowedSimilarListings({ listings: [...mine[1]] }));
  appStore.dispatch(login({ token: 'again', user: person(1) }));
  expect(await lists()).toEqual(mine);
  expect(await getRecentCalls()).toHaveLength(1);
  appStore.dispatch(logout());
  appStore.dispatch(login({ token: 'second', user: person(2) }));
  expect(await lists()).toEqual([{}, []]);
  expect(await getRecentCalls()).toEqual([]);
});

describe('a push message', () => {
  const open = (msg_id?: string) => navigateToChatScreenIfMsgIdIncluded({ data: msg_id ? { msg_id } : {} });
  const chat = () => appStore.getState().chat;

  it.each([
    ['12-345', 345],
    ['345-12', 345],
    ['0-12', 0],
  ])('of chat %s belongs to partner %s', (id, partner) => expect(getPIdFromMsgId(id, 12)).toBe(partner));

  it('opens only conversations of the signed-in user', async () => {
    appStore.dispatch(login({ token: 'second', user: person(12) }));
    jest.mocked(getPublicInfo).mockResolvedValue(person(345));
    await open('7-345');
    await open();
    expect(chat().msgId).toBeUndefined();
    await open('12-345');
    expect(chat()).toMatchObject({ msgId: '12-345', user: { user_id: 345 } });
    await open('0-12');
    expect(chat().user).toMatchObject({ user_id: 0, img: 'tarvik.jpg' });
    await open('12-x');
    expect(chat()).toMatchObject({ msgId: '12-x', user: undefined });
    expect(getPublicInfo).toHaveBeenCalledTimes(1);
  });
});
