import { strings } from '@/app/texts';
import { getPosition } from '@/platform/location';
import { permissions } from '@/platform/permissions';
import { toast } from '@/ui-kit';
import { deviceInfo, HMS } from './config';
import { checkAndRequestPermission } from './permissions';

export interface Position {
  lat: number;
  lng: number;
}

const MEMORY = 300000;
const FINE_LOCATION = 'android.permission.ACCESS_FINE_LOCATION';

let last: { at: number; position: Promise<Position | null> } | undefined;

async function findPosition(askForLocation: boolean): Promise<Position | null> {
  if (deviceInfo.gmsOrHms === HMS) return null;
  try {
    if ((await checkAndRequestPermission(FINE_LOCATION)) !== 'granted') return null;
  } catch {
    return null;
  }
  return readPosition(askForLocation);
}

async function readPosition(askForLocation = false): Promise<Position | null> {
  try {
    const { lat, lng } = await getPosition({ highAccuracy: true, timeout: 5000 }).catch(() =>
      getPosition({ highAccuracy: false, timeout: 15000, maximumAge: 10000 }),
    );
    return { lat, lng };
  } catch {
    if (askForLocation) toast({ type: 'error', body: strings('error_gps') });
    return null;
  }
}

/**
 * One fix serves every caller for five minutes, a failed one included: each listing search asks
 * for the position.
 */
export function getCurrentLocation(askForLocation = false): Promise<Position | null> {
  const now = Date.now();
  if (!last || now - last.at >= MEMORY) last = { at: now, position: findPosition(askForLocation) };
  return last.position;
}

/**
 * The first search carries the position, which takes its time: where the user has allowed it
 * before, the device looks for it while the app still starts.
 */
export async function preparePosition() {
  if (deviceInfo.gmsOrHms === HMS || (await permissions.check(FINE_LOCATION)) !== 'granted') return;
  last ??= { at: Date.now(), position: readPosition() };
}
