import { getCurrentLocation } from '@/app/core/position';

const LONGEST_WAIT = 1000;
const wait = (time: number) => new Promise<undefined>((resolve) => setTimeout(resolve, time));

// A position may take long, or wait for the user's permission: few requests can't do without.
export const knownPosition = async () =>
  (await Promise.race([getCurrentLocation(), wait(LONGEST_WAIT)])) ?? undefined;
