import { strings } from '@/app/texts';
import { getPosition, turnOnLocation } from '@/platform/location';
import { permissions } from '@/platform/permissions';
import { toast } from '@/ui-kit';
import { deviceInfo, HMS } from './config';
import { checkAndRequestPermission, requestPermissionOnce } from './permissions';

export interface Position {
  lat: number;
  lng: number;
}

const POSITION_LIFETIME = 300000;
const FINE_LOCATION = 'android.permission.ACCESS_FINE_LOCATION';

let lastAttempt: ReturnType<typeof createAttempt> | undefined;

async function findPosition(askForLocation: boolean): Promise<Position | null> {
  if (deviceInfo.gmsOrHms === HMS) return null;
  const permission = askForLocation
    ? checkAndRequestPermission(FINE_LOCATION)
    : requestPermissionOnce(FINE_LOCATION);
  if (!(await permission.catch(() => false))) return null;
  // Not for searches: otherwise, the question would appear on each of them.
  if (askForLocation) await turnOnLocation().catch(() => undefined);
  return readPosition();
}

async function readPosition(): Promise<Position | null> {
  try {
    const { lat, lng } = await getPosition({ highAccuracy: true, timeout: 5000 }).catch(() =>
      getPosition({ highAccuracy: false, timeout: 15000, maximumAge: 10000 }),
    );
    return { lat, lng };
  } catch {
    return null;
  }
}

function createAttempt(position: Promise<Position | null>) {
  const attempt = { at: Date.now(), position, hasFailed: false };
  position.then((result) => {
    attempt.hasFailed = !result;
  });
  return attempt;
}

/**
 * Returns the device's position, or null if it is unknown. The result is reused for five minutes, even after
 * a failure, because every listing search needs the position. Pass `askForLocation` after a press on a
 * location button: this retries after a failure, and shows an error if the position is still unknown.
 */
export async function getCurrentLocation(askForLocation = false): Promise<Position | null> {
  const isUsable =
    lastAttempt &&
    Date.now() - lastAttempt.at < POSITION_LIFETIME &&
    !(askForLocation && lastAttempt.hasFailed);
  if (!lastAttempt || !isUsable) lastAttempt = createAttempt(findPosition(askForLocation));
  const position = await lastAttempt.position;
  if (!position && askForLocation) toast({ type: 'error', body: strings('error_gps') });
  return position;
}

/**
 * Looks up the position while the app starts, if the permission was granted before. The first search needs
 * the position, and the lookup takes time.
 */
export async function prefetchPositionIfPermitted() {
  if (deviceInfo.gmsOrHms === HMS || (await permissions.check(FINE_LOCATION)) !== 'granted') return;
  lastAttempt ??= createAttempt(readPosition());
}
