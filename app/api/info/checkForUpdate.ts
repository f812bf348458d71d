import { appConfig, deviceInfo, HMS } from '@/app/core/config';
import { getVersionCode, openUrl } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import { strings } from '@/app/texts';
import { startBlockingAppUpdate } from '@/platform/storeUpdate';
import { showDialog } from '@/ui-kit';
import { createRequiredQuery } from '../requiredQuery';
import { appVersion } from './operations';

async function update() {
  if (!(await startBlockingAppUpdate())) await openUrl(appConfig.googlePlayUrl);
}

async function isUpdateRequired(showErrors?: boolean) {
  const newest = await appVersion(deviceInfo.gmsOrHms === HMS ? 'android_hms' : 'android', showErrors);
  const isNewer = getVersionCode(newest?.version ?? '') > getVersionCode(deviceInfo.version);
  return isNewer && Boolean(newest?.required);
}

// Shows a dialog that requires the user to update the app. The dialog reappears until the server no longer
// requires the update.
function demandUpdate() {
  showDialog({
    title: strings('tarvik'),
    message: strings('update_app_version_is_required'),
    isAppWide: true,
    buttons: {
      positive: {
        text: strings('ok'),
        onPress: async () => {
          update();
          if (await isUpdateRequired().catch(() => true)) demandUpdate();
        },
      },
    },
  });
}

const updateQuery = createRequiredQuery('appVersion', async (showErrors) => {
  const isRequired = await isUpdateRequired(showErrors);
  if (isRequired) demandUpdate();
  return { isRequired };
});

export const checkForUpdate = () => queryClient.prefetchQuery(updateQuery);
