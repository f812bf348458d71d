import { checkForUpdate } from '@/app/api/info';
import { appConfig, setupConfig } from '@/app/core/config';
import { noop } from '@/app/core/helpers';
import { settings } from '@/app/core/settings';
import { getFromStorage, multiRemoveFromStorage, setInStorage } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import { paymentRoutes } from '@/app/screens/Payments/routes';
import {
  appOpenCountKey,
  favoritesKey,
  fetchAuthState,
  fetchFavorite,
  fetchLocalToken,
  fetchOpenedAds,
  followedSimilarListingsKey,
  openedListingsKey,
  servicesBadgeDismissedKey,
  setFollowedSimilarListings,
  updateSnapchatClicked,
  waitForSessionRestore,
} from '@/app/state';
import { setupLanguage } from '@/app/texts';
import { isRightToLeft } from '@/platform/layout';
import { setMapSettings } from '@/platform/map';
import { onConnectionChange } from '@/platform/network';
import { restartApp } from '@/platform/restart';
import { fontFamilyMapping } from '@/ui-kit';

const UPDATE_CHECK_DELAY = 5000;
// Storage keys of earlier versions. They may hold an unfinished appraisal request with the user's name and
// address, so they are deleted.
const obsoleteKeys = ['appraisal_first_form', 'appraisal_second_form', 'appraisal_third_form'];

/**
 * Loads the code of the payment screens in advance. Users who have ordered must be able to pay, and users who
 * have paid must see the confirmation, even if the connection fails or a new release replaces these files.
 */
function preloadPaymentScreens() {
  const { PaymentMethodScreen, InstantPayScreen, PaymentSuccessScreen } = paymentRoutes;
  const loadScreens = () => {
    for (const { load } of [PaymentMethodScreen, InstantPayScreen, PaymentSuccessScreen]) load().catch(noop);
  };
  loadScreens();
  // When the connection returns, retry the screens that failed to load.
  onConnectionChange((isConnected) => isConnected && loadScreens());
}

/**
 * Loads the language, the configuration, and the stored token, which are needed by all texts and requests.
 * None of the three loaders rejects: they use defaults for values that can't be read.
 */
export async function setupCriticalConfig() {
  await Promise.all([setupLanguage(), setupConfig(), fetchLocalToken()]);
  const { streetTiles, satelliteTiles, tilesAttribution } = settings;
  setMapSettings({
    language: appConfig.lang,
    fontFamily: fontFamilyMapping.regular,
    streetTiles,
    satelliteTiles,
    tilesAttribution,
  });
  // Android applies a new layout direction only after a restart.
  if (isRightToLeft() !== (appConfig.lang === 'ar')) restartApp();
}

export function setupTrivialConfig() {
  // Android can restart the screens without restarting the JavaScript code. The session is then restored already,
  // but the user may have changed on the server.
  waitForSessionRestore() ?? fetchAuthState();
  setTimeout(checkForUpdate, UPDATE_CHECK_DELAY);
  setTimeout(preloadPaymentScreens, UPDATE_CHECK_DELAY);
  incrementOpenTimes();
  multiRemoveFromStorage(obsoleteKeys.map((name) => ({ name })));
}

/** Loads values from storage into the Redux store. */
export async function setupGlobalState() {
  const [clicked, favorite, opened, listings] = await Promise.all([
    getFromStorage(servicesBadgeDismissedKey),
    getFromStorage(favoritesKey),
    getFromStorage(openedListingsKey),
    getFromStorage(followedSimilarListingsKey),
  ]);
  const { dispatch } = appStore;
  dispatch(updateSnapchatClicked({ clicked }));
  dispatch(fetchFavorite({ favorite }));
  dispatch(fetchOpenedAds({ opened }));
  dispatch(setFollowedSimilarListings({ listings }));
}

export async function incrementOpenTimes() {
  setInStorage(appOpenCountKey, (await getFromStorage(appOpenCountKey)) + 1);
}
