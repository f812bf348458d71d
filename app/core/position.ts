import { strings } from '@/app/texts';
import { getPosition } from '@/platform/location';
import { permissions } from '@/platform/permissions';
import { toast } from '@/ui-kit';
import { deviceInfo, HMS } from './config';
import { checkAndRequestPermission, requestPermissionOnce } from './permissions';

export interface Position {
  lat: number;
  lng: number;
}

const MEMORY = 300000;
const FINE_LOCATION = 'android.permission.ACCESS_FINE_LOCATION';

let last: ReturnType<typeof keep> | undefined;

async function findPosition(askForLocation: boolean): Promise<Position | null> {
  if (deviceInfo.gmsOrHms === HMS) return null;
  const asked = askForLocation
    ? checkAndRequestPermission(FINE_LOCATION)
    : requestPermissionOnce(FINE_LOCATION);
  const isAllowed = await asked.catch(() => false);
  return isAllowed ? readPosition() : null;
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

function keep(position: Promise<Position | null>) {
  const attempt = { at: Date.now(), position, hasFailed: false };
  position.then((found) => {
    attempt.hasFailed = !found;
  });
  return attempt;
}

/**
 * One fix serves every caller for five minutes, a failed one included: each listing search asks
 * for the position. `askForLocation` is for a press that is about the position: where the last
 * try failed it makes another one, and it says when there is none.
 */
export async function getCurrentLocation(askForLocation = false): Promise<Position | null> {
  const isUsable = last && Date.now() - last.at < MEMORY && !(askForLocation && last.hasFailed);
  if (!last || !isUsable) last = keep(findPosition(askForLocation));
  const position = await last.position;
  if (!position && askForLocation) toast({ type: 'error', body: strings('error_gps') });
  return position;
}

/**
 * The first search carries the position, which takes its time: where the user has allowed it
 * before, the device looks for it while the app still starts.
 */
export async function prefetchPositionIfPermitted() {
  if (deviceInfo.gmsOrHms === HMS || (await permissions.check(FINE_LOCATION)) !== 'granted') return;
  last ??= keep(readPosition());
}
