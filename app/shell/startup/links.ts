import { reportOpenedUrl } from '@/app/core/attribution';
import { logToSentry } from '@/app/core/crashReporting';
import { currentScreen, openFromOutside, openOnTop } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import {
  checkContentHasPages,
  type HashtagTarget,
  type MapMode,
  switchMapModeAndResetSearch,
  updateCity,
  waitForSessionRestore,
} from '@/app/state';

/**
 * Returns the part of a URL after `://`. Doesn't use a URL parser, because parsers disagree about host and
 * path in custom schemes.
 */
export const getPath = (url: string) => url.split('://')[1];

const navigate = ((...target: Parameters<typeof openOnTop>) =>
  openFromOutside(() => openOnTop(...target))) as typeof openOnTop;

// Returns undefined if the text is missing or doesn't start with a number.
function parseWholeNumber(text: string | undefined) {
  const number = Number.parseInt(text ?? '', 10);
  return Number.isNaN(number) ? undefined : number;
}

function parseHashParams(text: string): Record<string, string | undefined> {
  const query = text.slice(text.indexOf('?') + 1 || text.length);
  return Object.fromEntries(
    query
      .split('&')
      .map((pair) => pair.split('='))
      .map(([name, value]) => [name, value]),
  );
}

export function onMapModeHash(mode: MapMode) {
  const { dispatch } = appStore;
  const { general, filter } = appStore.getState();
  const city = general.cities.find(({ city_id }) => city_id === filter.city.city_id);
  if (city) dispatch(updateCity(city));
  if (mode === filter.mapMode) return;
  dispatch(switchMapModeAndResetSearch(mode));
}

function openAccount() {
  const open = () =>
    appStore.getState().auth.user
      ? navigate('AccountScreen')
      : navigate('LoginScreen', { returnTo: 'AccountScreen' });
  const restored = waitForSessionRestore();
  if (!restored) return open();
  // Don't open the account if the user has opened another screen meanwhile.
  const screen = currentScreen();
  restored.then(() => currentScreen() === screen && open());
}

export function handleHash(target: HashtagTarget | undefined, hashText: string) {
  if (!target) return;
  const params = parseHashParams(hashText);
  logToSentry(JSON.stringify({ ...target, params }, null, 2));

  if (target.mapMode) {
    navigate('MapScreen');
    onMapModeHash(target.mapMode);
    return;
  }
  switch (target.navigateTo) {
    case 'DistrictRatingScreen':
      return navigate(target.navigateTo, {
        districtName: params.district_name,
        districtId: parseWholeNumber(params.district_id),
      });
    case 'AcceptJoiningToOfficeRequestScreen':
    case 'OfficeEmployeeRemovalScreen':
      return navigate(target.navigateTo, { sub_user_id: parseWholeNumber(params.sub_user_id) ?? 0 });
    case 'ProjectDetailScreen':
      return navigate(target.navigateTo, { projectId: parseWholeNumber(params.project_id) });
    case 'UserSearchDetailsScreen':
      return navigate(target.navigateTo, { userSearchId: parseWholeNumber(params.search_id) });
    case 'DeveloperDetailScreen':
      return navigate(target.navigateTo, { developerId: parseWholeNumber(params.developer_id) });
    case 'AccountScreen':
      return openAccount();
    default:
      return (navigate as (name: string) => void)(target.navigateTo);
  }
}

function openListing(path: string) {
  const [place = '', query = ''] = path.split('?');
  const listingId = parseWholeNumber(place.split('/')[1]);
  const referralCode = new URLSearchParams(query).getAll('referral_code').join(',') || undefined;
  if (listingId) navigate('ListingScreen', { listingId, referralCode });
}

export function handleOpenURL(url?: string | null) {
  if (!url) return;
  reportOpenedUrl(url);
  const path = getPath(url);
  if (!path) return;

  if (path.startsWith('ad/') || path.startsWith('open_ad/')) openListing(path);
  else if (path.startsWith('open_hash/')) {
    const text = path.slice('open_hash/'.length);
    handleHash(checkContentHasPages(`#${text}`)[0], text);
  } else if (path.startsWith('developer/')) {
    navigate('DeveloperDetailScreen', { developerId: parseWholeNumber(path.slice('developer/'.length)) });
  } else if (path.startsWith('red/')) {
    navigate('ProjectDetailScreen', { projectId: parseWholeNumber(path.slice('red/'.length)) });
  }
}
