import { fetchUser } from '@/app/api/users';
import { openFromOutside, openOnTop } from '@/app/core/navigation';
import { setInStorage } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import { CATEGORY_ALL_DAILY_RENT, type User } from '@/app/domain';
import { fetchAuthState, fetchLocalToken, setMapMode, updateFilters } from '@/app/state';
import { tokenKey } from '@/app/state/auth';
import { createAppStore } from '../store';
import { handleOpenURL } from './links';

jest.mock('@/app/core/navigation', () => ({
  currentScreen: () => 'AccountScreen',
  currentEntry: () => undefined,
  openFromOutside: jest.fn((open: () => void) => open()),
  openOnTop: jest.fn(),
}));
jest.mock('@/app/api/users', () => ({ ...jest.requireActual('@/app/api/users'), fetchUser: jest.fn() }));
jest.mock('@/app/core/attribution', () => ({ reportOpenedUrl: jest.fn() }));

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'info').mockImplementation();
  createAppStore();
});

it.each([
  ['ad/123?referral_code=a%20b', 'ListingScreen', { listingId: 123, referralCode: 'a b' }],
  ['open_ad/123', 'ListingScreen', { listingId: 123, referralCode: undefined }],
  ['developer/7', 'DeveloperDetailScreen', { developerId: 7 }],
  ['red/8', 'ProjectDetailScreen', { projectId: 8 }],
  ['open_hash/open_project?project_id=7', 'ProjectDetailScreen', { projectId: 7 }],
  [
    'open_hash/district_rating?district_name=a%20b&district_id=9',
    'DistrictRatingScreen',
    { districtName: 'a%20b', districtId: 9 },
  ],
  [
    'open_hash/accept_joining?sub_user_id=2&request=forged',
    'AcceptJoiningToOfficeRequestScreen',
    { sub_user_id: 2 },
  ],
  ['open_hash/my_profile', 'LoginScreen', { returnTo: 'AccountScreen' }],
])('tarviksa://%s opens its screen', (path, route, params) => {
  handleOpenURL(`tarviksa://${path}`);
  expect(openOnTop).toHaveBeenCalledWith(route, params);
  expect(openFromOutside).toHaveBeenCalled();
});

it.each(['ad/0', 'ad/x', 'open_hash/nothing_known', 'elsewhere/1'])('tarviksa://%s opens nothing', (path) => {
  handleOpenURL(`tarviksa://${path}`);
  expect(openOnTop).not.toHaveBeenCalled();
});

it('a link with a map mode switches the map to that mode', () => {
  appStore.dispatch(setMapMode('for_sale'));
  appStore.dispatch(updateFilters({ filters: { beds: 2 } }));
  handleOpenURL('tarviksa://open_hash/daily_rent');
  expect(openOnTop).toHaveBeenCalledWith('MapScreen');
  expect(appStore.getState().filter).toMatchObject({
    mapMode: 'daily_rent',
    category: CATEGORY_ALL_DAILY_RENT,
    filters: {},
    dailyRentFilter: { availability: 1 },
  });
});

it('the link to the account screen waits until the session is restored', async () => {
  let resolveUser = (_: User) => {};
  jest.mocked(fetchUser).mockReturnValueOnce(new Promise((resolve) => (resolveUser = resolve)) as never);
  await setInStorage(tokenKey, 'stored');
  await fetchLocalToken();
  fetchAuthState();
  handleOpenURL('tarviksa://open_hash/my_profile');
  await new Promise(setImmediate);
  expect(openOnTop).not.toHaveBeenCalled();
  resolveUser({ user_id: 7 } as User);
  await new Promise(setImmediate);
  expect(openOnTop).toHaveBeenCalledWith('AccountScreen');
});
