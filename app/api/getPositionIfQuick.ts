import { getCurrentLocation } from '@/app/core/position';
import { undefinedOnTimeout } from '@/app/core/timeouts';

/**
 * Returns the device's position if it is known within a second. Finding the position can take long, and most
 * requests also work without it.
 */
export const getPositionIfQuick = async () => (await undefinedOnTimeout(getCurrentLocation())) ?? undefined;
