import { strings, type TranslationKey } from '@/app/texts';
import { type Permission, type PermissionStatus, permissions } from '@/platform/permissions';
import { type PickedImage, photos } from '@/platform/photos';
import { showDialog, toast } from '@/ui-kit';
import { aFlag } from './shapes';
import { getFromStorage, setInStorage, storageKey } from './storage';
import { refuseUnreadable } from './upload/refuseUnreadable';

const PREFIX = 'android.permission.';

// Permissions without a text of their own show as their identifier.
const nameOf = (key: string) => strings(key as TranslationKey);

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
    toast({ type: 'error', body: strings('permission_blocked', { permission: nameOf(permission) }) });
  }
  throw status;
}

function openSettingsDialog(blocked: Permission[]) {
  const names = blocked.map((permission) => nameOf(`permission_${permission.replace(PREFIX, '')}`));
  showDialog({
    title: strings('tarvik'),
    message: strings('permission_blocked', { permission: names.join(', ') }),
    buttons: {
      positive: { text: strings('ok'), onPress: permissions.openSettings },
      neutral: { text: strings('later') },
    },
  });
}

/** Fails where there is one, once the user has been told. */
export function explainDeniedPermissions(list: Permission[], statuses: PermissionStatus[]): true {
  const blocked = list.filter((_, index) => statuses[index] === 'blocked');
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

/** Fulfilled only when all of them may be used. A refusal is explained to the user. */
export async function checkAndRequestMultiplePermissions(list: Permission[]): Promise<true> {
  let statuses: PermissionStatus[];
  try {
    statuses = await Promise.all(list.map(permissions.check));
    if (statuses.includes('denied')) statuses = await permissions.requestMultiple(list);
  } catch {
    throw 'issue requesting permissions';
  }
  return explainDeniedPermissions(list, statuses);
}

const refusedKey = (permission: Permission) => storageKey(`refused_${permission}`, aFlag, false);

/**
 * For a question that no press has led to: whoever has refused it is left in peace. Android takes a
 * second refusal for good. An important one is put until then, at each start, and explained.
 */
export async function requestPermissionOnce(permission: Permission, isImportant = false): Promise<boolean> {
  if ((await permissions.check(permission)) === 'granted') return true;
  if (await getFromStorage(refusedKey(permission))) return false;
  const status = await permissions.request(permission);
  if (status === 'granted') return true;
  if (!isImportant || status === 'blocked') await setInStorage(refusedKey(permission), true);
  return isImportant && explainDeniedPermissions([permission], [status]);
}

const allowed = (...list: Permission[]) => checkAndRequestMultiplePermissions(list).catch(() => false);

const CAMERA = 'android.permission.CAMERA';
const MICROPHONE = 'android.permission.RECORD_AUDIO';
const STORAGE = 'android.permission.READ_EXTERNAL_STORAGE';

export const requestCameraPermissions = () => allowed(CAMERA);
export const requestVideoPermissions = () => allowed(CAMERA, MICROPHONE);
export const requestAudioPermissions = () =>
  permissions.storageIsOpen ? allowed(MICROPHONE) : allowed(STORAGE, MICROPHONE);
export const requestImagePermissions = () =>
  permissions
    .requestPhotoLibrary()
    .then((status) => explainDeniedPermissions(['android.permission.READ_MEDIA_IMAGES'], [status]))
    .catch(() => false);

interface PickedImages {
  images: PickedImage[];
  x: number | null;
  y: number | null;
}

/** `x` and `y` tell where the first photo was taken. */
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
    const box = { width, height, quality: compressionRatio, multiple };
    const images = (await photos.pick(box).catch(refuseUnreadable)) ?? [];
    return { images, x: images[0]?.longitude ?? null, y: images[0]?.latitude ?? null };
  } catch (error) {
    console.error('image picker', error);
    return { images: [], x: null, y: null };
  }
}
