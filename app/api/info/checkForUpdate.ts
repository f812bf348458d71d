import { appConfig, deviceInfo, HMS } from '@/app/core/config';
import { getVersionCode, openUrl } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { startStoreUpdate } from '@/platform/storeUpdate';
import { showDialog } from '@/ui-kit';
import { appVersion } from './operations';

async function update() {
  if (!(await startStoreUpdate())) await openUrl(appConfig.googlePlayUrl);
}

/** Asks for the update again and again, for as long as the server requires a newer version. */
export async function checkForUpdate() {
  // A failed request has already been shown.
  const newest = await appVersion(deviceInfo.gmsOrHms === HMS ? 'android_hms' : 'android').catch(() => null);
  if (!newest?.version || !newest.required) return;
  if (getVersionCode(newest.version) <= getVersionCode(deviceInfo.version)) return;

  showDialog({
    title: strings('tarvik'),
    message: strings('update_app_version_is_required'),
    forApp: true,
    buttons: {
      positive: {
        text: strings('ok'),
        onPress: () => {
          update();
          checkForUpdate();
        },
      },
    },
  });
}
