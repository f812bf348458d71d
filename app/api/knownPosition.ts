import { getCurrentLocation } from '@/app/core/position';
import { withTimeout } from '@/app/core/withTimeout';

/** A position may take long, or wait for the user's permission: few requests can't do without. */
export const knownPosition = async () => (await withTimeout(getCurrentLocation())) ?? undefined;
