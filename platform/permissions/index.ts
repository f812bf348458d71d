import { requestPermissionsAsync } from 'expo-media-library';
import {
  AppState,
  Linking,
  type PermissionStatus as NativeStatus,
  // biome-ignore lint/correctness/useReactNativePlatformComponents: this file is used only on Android.
  PermissionsAndroid,
  Platform,
} from 'react-native';
import type { Permission, PermissionStatus, Permissions } from './types';

export type { Permission, PermissionStatus } from './types';

type NativePermission = Parameters<typeof PermissionsAndroid.check>[0];

const apiLevel = Number(Platform.Version);
const storageNeedsNoPermission = apiLevel >= 33;

// Whether this Android version grants the permission without asking the user.
function isGrantedByDefault(permission: Permission) {
  const name = permission.replace('android.permission.', '');
  if (name === 'POST_NOTIFICATIONS') return apiLevel < 33;
  if (name === 'READ_EXTERNAL_STORAGE') return storageNeedsNoPermission;
  return name === 'WRITE_EXTERNAL_STORAGE' && apiLevel >= 30;
}

const statuses: Record<NativeStatus, PermissionStatus> = {
  granted: 'granted',
  denied: 'denied',
  never_ask_again: 'blocked',
};

const { ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION } = PermissionsAndroid.PERMISSIONS;

// Returns the permissions of which the user must grant at least one. For the precise location, the
// approximate location is also enough.
const getSufficientPermissions = (permission: Permission) =>
  permission === ACCESS_FINE_LOCATION ? [permission, ACCESS_COARSE_LOCATION] : [permission];

async function isGranted(permission: Permission) {
  if (isGrantedByDefault(permission)) return true;
  const checks = getSufficientPermissions(permission).map((sufficient) =>
    PermissionsAndroid.check(sufficient as NativePermission),
  );
  return (await Promise.all(checks)).includes(true);
}

// How long to wait for a permission dialog's result after the app becomes active, in milliseconds.
const MAX_RESULT_DELAY = 1000;

/** Detects a permission dialog that returned no result, because Android destroyed the activity meanwhile. */
function watchForLostDialog() {
  let stopWatching = () => {};
  const dialogLost = new Promise<undefined>((resolve) => {
    // Whether the permission dialog has opened, which pauses the app. Ignore "active" events until then: they
    // may come from the previous permission dialog, which has just closed.
    let wasShown = false;
    const listener = AppState.addEventListener('change', (state) => {
      if (state !== 'active') wasShown = true;
      else if (wasShown) setTimeout(resolve, MAX_RESULT_DELAY);
    });
    stopWatching = () => listener.remove();
  });
  return { dialogLost, stopWatching };
}

let lastRequest: Promise<unknown> = Promise.resolve();
const pendingRequests = new Map<string, Promise<unknown>>();

// Runs permission requests one after another. While a dialog is open, Android answers other requests as if
// the user had blocked the permission. Equal requests, as after a double tap, share one dialog, because
// Android blocks a permission after the second denial.
function requestInTurn<Result>(key: string, request: () => Promise<Result>): Promise<Result | undefined> {
  const pending = pendingRequests.get(key);
  if (pending) return pending as Promise<Result>;
  const result = lastRequest.then(() => {
    const { dialogLost, stopWatching } = watchForLostDialog();
    return Promise.race([request(), dialogLost]).finally(() => {
      pendingRequests.delete(key);
      stopWatching();
    });
  });
  pendingRequests.set(key, result);
  lastRequest = result.catch(() => undefined);
  return result;
}

async function requestMultiple(list: Permission[]) {
  // Android 12 ignores requests for the precise location that don't include the approximate location.
  const toRequest = list
    .filter((permission) => !isGrantedByDefault(permission))
    .flatMap(getSufficientPermissions);
  const results: Partial<Record<string, NativeStatus>> = toRequest.length
    ? ((await requestInTurn(toRequest.join(), () =>
        PermissionsAndroid.requestMultiple(toRequest as NativePermission[]),
      )) ?? {})
    : {};
  // Checks the permission again after the dialog. The user may have granted the permission even if the
  // dialog's result was lost.
  const getStatus = async (permission: Permission): Promise<PermissionStatus> =>
    (await isGranted(permission)) ? 'granted' : statuses[results[permission] ?? 'denied'];
  return Promise.all(list.map(getStatus));
}

export const permissions: Permissions = {
  check: async (permission) => ((await isGranted(permission)) ? 'granted' : 'denied'),
  request: async (permission) => (await requestMultiple([permission]))[0] ?? 'denied',
  requestMultiple,
  async requestPhotoLibrary() {
    const result = await requestInTurn('photos', () => requestPermissionsAsync(false, ['photo', 'video']));
    if (result?.status !== 'granted') return result?.canAskAgain === false ? 'blocked' : 'denied';
    return result.accessPrivileges === 'limited' ? 'limited' : 'granted';
  },
  openSettings: () => {
    Linking.openSettings();
  },
  storageNeedsNoPermission,
};
