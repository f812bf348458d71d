import { requestPermissionsAsync } from 'expo-media-library';
// biome-ignore lint/correctness/useReactNativePlatformComponents: this file is the Android side.
import { Linking, type PermissionStatus as NativeStatus, PermissionsAndroid, Platform } from 'react-native';
import type { Permission, PermissionStatus, Permissions } from './types';

export type { Permission, PermissionStatus } from './types';

type NativePermission = Parameters<typeof PermissionsAndroid.check>[0];

const level = Number(Platform.Version);
const storageIsOpen = level >= 33;

// What this Android version does not ask for is granted by itself.
function isFree(permission: Permission) {
  const name = permission.replace('android.permission.', '');
  if (name === 'POST_NOTIFICATIONS') return level < 33;
  if (name === 'READ_EXTERNAL_STORAGE') return storageIsOpen;
  return name === 'WRITE_EXTERNAL_STORAGE' && level >= 30;
}

const statuses: Record<NativeStatus, PermissionStatus> = {
  granted: 'granted',
  denied: 'denied',
  never_ask_again: 'blocked',
};

const { ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION } = PermissionsAndroid.PERMISSIONS;

async function requestMultiple(list: Permission[]) {
  const asked = list.filter((permission) => !isFree(permission)) as NativePermission[];
  // Android 12 ignores a wish for the exact position that does not name the rough one too.
  if (asked.includes(ACCESS_FINE_LOCATION)) asked.push(ACCESS_COARSE_LOCATION);
  const answers: Record<string, NativeStatus> = await PermissionsAndroid.requestMultiple(asked);
  return list.map((permission) => statuses[answers[permission] ?? 'granted']);
}

export const permissions: Permissions = {
  check: async (permission) =>
    isFree(permission) || (await PermissionsAndroid.check(permission as NativePermission))
      ? 'granted'
      : 'denied',
  request: async (permission) => (await requestMultiple([permission]))[0] ?? 'denied',
  requestMultiple,
  requestPhotoLibrary: async () =>
    (await requestPermissionsAsync(false, ['photo', 'video'])).status === 'granted',
  openSettings: () => {
    Linking.openSettings();
  },
  storageIsOpen,
};
