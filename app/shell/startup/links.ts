import { openedUrl } from '@/app/core/attribution';
import { logToSentry } from '@/app/core/crashReporting';
import { currentScreen, openFromOutside, openOnTop } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import {
  checkContentHasPages,
  enterMapMode,
  type HashtagRow,
  loginBeingRestored,
  type MapMode,
  updateCity,
} from '@/app/state';

/**
 * Address parsers disagree about the host and the path of the app's own scheme, so the path is
 * taken by hand, as received.
 */
export const getPath = (url: string) => url.split('://')[1];

const navigate = ((...target: Parameters<typeof openOnTop>) =>
  openFromOutside(() => openOnTop(...target))) as typeof openOnTop;

// A missing or non-numeric value opens the route with the param unset.
function wholeNumber(text: string | undefined) {
  const number = Number.parseInt(text ?? '', 10);
  return Number.isNaN(number) ? undefined : number;
}

function hashParams(text: string): Record<string, string | undefined> {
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
  dispatch(enterMapMode(mode));
}

function openAccount() {
  const open = () =>
    appStore.getState().auth.user
      ? navigate('AccountScreen')
      : navigate('LoginScreen', { returnTo: 'AccountScreen' });
  const restored = loginBeingRestored();
  if (!restored) return open();
  // Whoever has moved on by then is not called back.
  const screen = currentScreen();
  restored.then(() => currentScreen() === screen && open());
}

export function handleHash(row: HashtagRow | undefined, text: string) {
  if (!row) return;
  const params = hashParams(text);
  logToSentry(JSON.stringify({ ...row, params }, null, 2));

  if (row.mapMode) {
    navigate('MapScreen');
    onMapModeHash(row.mapMode);
    return;
  }
  switch (row.navigateTo) {
    case 'DistrictRatingScreen':
      return navigate(row.navigateTo, {
        districtName: params.district_name,
        districtId: wholeNumber(params.district_id),
      });
    case 'AcceptJoiningToOfficeRequestScreen':
    case 'OfficeEmployeeRemovalScreen':
      return navigate(row.navigateTo, { sub_user_id: wholeNumber(params.sub_user_id) ?? 0 });
    case 'ProjectDetailScreen':
      return navigate(row.navigateTo, { projectId: wholeNumber(params.project_id) });
    case 'UserSearchDetailsScreen':
      return navigate(row.navigateTo, { userSearchId: wholeNumber(params.search_id) });
    case 'DeveloperDetailScreen':
      return navigate(row.navigateTo, { developerId: wholeNumber(params.developer_id) });
    case 'AccountScreen':
      return openAccount();
    default:
      return (navigate as (name: string) => void)(row.navigateTo);
  }
}

function openListing(path: string) {
  const [place = '', query = ''] = path.split('?');
  const listingId = wholeNumber(place.split('/')[1]);
  const referralCode = new URLSearchParams(query).getAll('referral_code').join(',') || undefined;
  if (listingId) navigate('ListingScreen', { listingId, referralCode });
}

export function handleOpenURL(url?: string | null) {
  if (!url) return;
  openedUrl(url);
  const path = getPath(url);
  if (!path) return;

  if (path.startsWith('ad/') || path.startsWith('open_ad/')) openListing(path);
  else if (path.startsWith('open_hash/')) {
    const text = path.slice('open_hash/'.length);
    handleHash(checkContentHasPages(`#${text}`)[0], text);
  } else if (path.startsWith('developer/')) {
    navigate('DeveloperDetailScreen', { developerId: wholeNumber(path.slice('developer/'.length)) });
  } else if (path.startsWith('red/')) {
    navigate('ProjectDetailScreen', { projectId: wholeNumber(path.slice('red/'.length)) });
  }
}
