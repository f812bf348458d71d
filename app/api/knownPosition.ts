import { inTime } from '@/app/core/inTime';
import { getCurrentLocation } from '@/app/core/position';

/** A position may take long, or wait for the user's permission: few requests can't do without. */
export const knownPosition = async () => (await inTime(getCurrentLocation())) ?? undefined;
