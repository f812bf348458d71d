import { strings, type TranslationKey } from '@/app/texts';
import { type Permission, type PermissionStatus, permissions } from '@/platform/permissions';
import { type PickedImage, photos } from '@/platform/photos';
import { showDialog, toast } from '@/ui-kit';
import { parseBoolean } from './parsers';
import { defineStorageKey, getFromStorage, setInStorage } from './storage';
import { handleUnreadableImage } from './upload/unsupportedFile';

const PREFIX = 'android.permission.';

// Returns the permission's translated name, or its identifier if there is no translation.
const getPermissionName = (key: string) => strings(key as TranslationKey);

export async function checkAndRequestPermission(
  permission: Permission,
  showToasts = false,
): Promise<'granted'> {
  const status = await permissions.check(permission);
  if (status === 'granted') return status;
  if (status === 'denied' && (await permissions.request(permission)) === 'granted') return 'granted';
  if (showToasts && status === 'unavailable') {
    toast({ type: 'error', body: strings('permission_unavailable') });
  }
  if (showToasts && status === 'denied') {
    toast({
      type: 'error',
      body: strings('permission_blocked', { permission: getPermissionName(permission) }),
    });
  }
  throw status;
}

function openSettingsDialog(blocked: Permission[]) {
  const names = blocked.map((permission) =>
    getPermissionName(`permission_${permission.replace(PREFIX, '')}`),
  );
  showDialog({
    title: strings('tarvik'),
    message: strings('permission_blocked', { permission: names.join(', ') }),
    buttons: {
      positive: { text: strings('ok'), onPress: permissions.openSettings },
      neutral: { text: strings('later') },
    },
  });
}

/**
 * Throws if a permission is missing. If the user has denied or blocked the permission, shows a message first.
 */
export function assertPermissionsOrShowMessage(requested: Permission[], statuses: PermissionStatus[]): true {
  const blocked = requested.filter((_, index) => statuses[index] === 'blocked');
  if (blocked.length) {
    openSettingsDialog(blocked);
    throw 'Some permission blocked';
  }
  if (statuses.includes('denied')) {
    toast({ type: 'error', body: strings('permission_denied') });
    throw 'Permission denied';
  }
  if (statuses.includes('unavailable')) throw 'issue requesting permissions';
  return true;
}

/** Requests the permissions and resolves if all are granted. Otherwise shows a message and rejects. */
export async function checkAndRequestMultiplePermissions(requested: Permission[]): Promise<true> {
  let statuses: PermissionStatus[];
  try {
    statuses = await Promise.all(requested.map(permissions.check));
    if (statuses.includes('denied')) statuses = await permissions.requestMultiple(requested);
  } catch {
    throw 'issue requesting permissions';
  }
  return assertPermissionsOrShowMessage(requested, statuses);
}

const createRefusalKey = (permission: Permission) =>
  defineStorageKey(`refused_${permission}`, parseBoolean, false);

/**
 * Requests a permission when the user hasn't asked for anything, for example when the app starts. Requests a
 * normal permission only until the first refusal, because Android blocks it after the second one. Requests an
 * important permission on every call until Android blocks it, and shows a message after each refusal.
 */
export async function requestPermissionOnce(permission: Permission, isImportant = false): Promise<boolean> {
  if ((await permissions.check(permission)) === 'granted') return true;
  if (await getFromStorage(createRefusalKey(permission))) return false;
  const status = await permissions.request(permission);
  if (status === 'granted') return true;
  if (!isImportant || status === 'blocked') await setInStorage(createRefusalKey(permission), true);
  return isImportant && assertPermissionsOrShowMessage([permission], [status]);
}

const requestAll = (...requested: Permission[]) =>
  checkAndRequestMultiplePermissions(requested).catch(() => false);

const CAMERA = 'android.permission.CAMERA';
const MICROPHONE = 'android.permission.RECORD_AUDIO';
const STORAGE = 'android.permission.READ_EXTERNAL_STORAGE';

export const requestCameraPermissions = () => requestAll(CAMERA);
export const requestVideoPermissions = () => requestAll(CAMERA, MICROPHONE);
export const requestAudioPermissions = () =>
  permissions.storageNeedsNoPermission ? requestAll(MICROPHONE) : requestAll(STORAGE, MICROPHONE);
export const requestImagePermissions = () =>
  permissions
    .requestPhotoLibrary()
    .then((status) => assertPermissionsOrShowMessage(['android.permission.READ_MEDIA_IMAGES'], [status]))
    .catch(() => false);

interface PickedImages {
  images: PickedImage[];
  x: number | null;
  y: number | null;
}

/** Opens the photo picker. `x` and `y` are the longitude and latitude where the first photo was taken. */
export async function openImagePicker({
  width,
  height,
  compressionRatio,
  multiple = false,
}: {
  width: number;
  height: number;
  compressionRatio: number;
  multiple?: boolean;
}): Promise<PickedImages> {
  try {
    const options = { width, height, quality: compressionRatio, multiple };
    const images = (await photos.pick(options).catch(handleUnreadableImage)) ?? [];
    return { images, x: images[0]?.longitude ?? null, y: images[0]?.latitude ?? null };
  } catch (error) {
    console.error('image picker', error);
    return { images: [], x: null, y: null };
  }
}
