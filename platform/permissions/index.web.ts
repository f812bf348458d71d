import type { Permission, PermissionStatus, Permissions } from './types';

export type { Permission, PermissionStatus } from './types';

const browserNames: Record<string, string> = {
  'android.permission.ACCESS_FINE_LOCATION': 'geolocation',
  'android.permission.CAMERA': 'camera',
  'android.permission.RECORD_AUDIO': 'microphone',
};

// Only asking shows the browser's question, and it grants nothing but the use itself.
async function ask(name: string): Promise<void> {
  if (name === 'geolocation') {
    await new Promise<void>((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(
        () => resolve(),
        // A place that cannot be found is no refusal.
        (error) => (error.code === error.PERMISSION_DENIED ? reject(error) : resolve()),
        { timeout: 30000, maximumAge: Number.POSITIVE_INFINITY },
      );
    });
    return;
  }
  const stream = await navigator.mediaDevices.getUserMedia(
    name === 'camera' ? { video: true } : { audio: true },
  );
  for (const track of stream.getTracks()) track.stop();
}

// What a browser has no question for, such as files and the phone, is granted.
async function check(permission: Permission): Promise<PermissionStatus> {
  const name = browserNames[permission];
  if (!name) return 'granted';
  if (name !== 'geolocation' && !navigator.mediaDevices) return 'unavailable';
  try {
    const { state } = await navigator.permissions.query({ name: name as PermissionName });
    if (state === 'granted') return 'granted';
    return state === 'denied' ? 'blocked' : 'denied';
  } catch {
    return 'denied';
  }
}

async function request(permission: Permission): Promise<PermissionStatus> {
  const status = await check(permission);
  const name = browserNames[permission];
  if (status !== 'denied' || !name) return status;
  try {
    await ask(name);
    return 'granted';
  } catch (error) {
    if (error instanceof DOMException && error.name === 'NotFoundError') return 'unavailable';
    return (await check(permission)) === 'blocked' ? 'blocked' : 'denied';
  }
}

export const permissions: Permissions = {
  check,
  request,
  async requestMultiple(list) {
    const statuses: PermissionStatus[] = [];
    for (const permission of list) statuses.push(await request(permission));
    return statuses;
  },
  requestPhotoLibrary: async () => 'granted',
  // A page cannot open the browser's settings.
  openSettings() {},
  storageIsOpen: true,
};
