import { appConfig, deviceInfo, HMS } from '@/app/core/config';
import { getVersionCode, openUrl } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { startStoreUpdate } from '@/platform/storeUpdate';
import { showDialog } from '@/ui-kit';
import { appVersion } from './operations';

async function update() {
  if (!(await startStoreUpdate())) await openUrl(appConfig.googlePlayUrl);
}

/** Nothing when the server can't say. */
async function isUpdateRequired() {
  try {
    const newest = await appVersion(deviceInfo.gmsOrHms === HMS ? 'android_hms' : 'android');
    const isNewer = getVersionCode(newest?.version ?? '') > getVersionCode(deviceInfo.version);
    return isNewer && Boolean(newest?.required);
  } catch {
    // A failed request has already been shown.
    return undefined;
  }
}

// Comes back until the server no longer requires a newer version, also without a connection.
function demandUpdate() {
  showDialog({
    title: strings('tarvik'),
    message: strings('update_app_version_is_required'),
    forApp: true,
    buttons: {
      positive: {
        text: strings('ok'),
        onPress: async () => {
          update();
          if ((await isUpdateRequired()) !== false) demandUpdate();
        },
      },
    },
  });
}

export async function checkForUpdate() {
  if (await isUpdateRequired()) demandUpdate();
}
