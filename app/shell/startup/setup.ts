import { checkForUpdate } from '@/app/api/info';
import { appConfig, setupConfig } from '@/app/core/config';
import { noop } from '@/app/core/helpers';
import { settings } from '@/app/core/settings';
import { getFromStorage, multiRemoveFromStorage, setInStorage } from '@/app/core/storage';
import { appStore } from '@/app/core/store';
import { paymentRoutes } from '@/app/screens/Payments/routes';
import {
  fetchAuthState,
  fetchLocalToken,
  openTimesKey,
  snapchatClickedKey,
  updateSnapchatClicked,
} from '@/app/state';
import { setupLanguage } from '@/app/texts';
import { isRightToLeft } from '@/platform/layout';
import { setupMap } from '@/platform/map';
import { onConnectionChange } from '@/platform/network';
import { restartApp } from '@/platform/restart';
import { fontFamilyMapping } from '@/ui-kit';

const UPDATE_CHECK_DELAY = 5000;
// Earlier versions kept a begun appraisal there, with its user's name and address.
const unused = ['appraisal_first_form', 'appraisal_second_form', 'appraisal_third_form'];

/**
 * Whoever has ordered something has to get to its payment, and whoever has paid to the page that says so,
 * though the line may break or a newer client replace these files.
 */
function keepCheckout() {
  const { PaymentMethodScreen, InstantPayScreen, PaymentSuccessScreen } = paymentRoutes;
  const fetchPages = () => {
    for (const { load } of [PaymentMethodScreen, InstantPayScreen, PaymentSuccessScreen]) load().catch(noop);
  };
  fetchPages();
  // For those that did not arrive.
  onConnectionChange((isConnected) => isConnected && fetchPages());
}

/**
 * All that texts, requests and the first screen rely on. None of the three fails: what can't be read is replaced by
 * its default.
 */
export async function setupCriticalConfig() {
  await Promise.all([setupLanguage(), setupConfig(), fetchLocalToken()]);
  const { streetTiles, satelliteTiles, tilesAttribution } = settings;
  setupMap({
    language: appConfig.lang,
    fontFamily: fontFamilyMapping.regular,
    streetTiles,
    satelliteTiles,
    tilesAttribution,
  });
  // Android takes a new reading direction at the next start only. The very first one
  // follows the device's language, not ours.
  if (isRightToLeft() !== (appConfig.lang === 'ar')) restartApp();
}

export function setupTrivialConfig() {
  fetchAuthState();
  setTimeout(checkForUpdate, UPDATE_CHECK_DELAY);
  setTimeout(keepCheckout, UPDATE_CHECK_DELAY);
  incrementOpenTimes();
  multiRemoveFromStorage(unused.map((name) => ({ name })));
}

export async function setupGlobalState() {
  const clicked = await getFromStorage(snapchatClickedKey);
  appStore.dispatch(updateSnapchatClicked({ clicked }));
}

export async function incrementOpenTimes() {
  setInStorage(openTimesKey, (await getFromStorage(openTimesKey)) + 1);
}
