import type { Permission, PermissionStatus, Permissions } from './types';

export type { Permission, PermissionStatus } from './types';

const browserNames: Record<string, string> = {
  'android.permission.ACCESS_FINE_LOCATION': 'geolocation',
  'android.permission.CAMERA': 'camera',
  'android.permission.RECORD_AUDIO': 'microphone',
};

// Uses the position, camera, or microphone once, because only this shows the browser's permission prompt.
async function promptUser(name: string): Promise<void> {
  if (name === 'geolocation') {
    await new Promise<void>((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(
        () => resolve(),
        // Other errors, such as an unavailable position, don't mean that the user denied the permission.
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

// Returns "granted" for permissions that browsers don't have, such as files and phone calls.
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
    await promptUser(name);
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
  // Does nothing: web pages can't open the browser's settings.
  openSettings() {},
  storageNeedsNoPermission: true,
};
