import { getCurrentLocation } from '@/app/core/position';

const LONGEST_WAIT = 1000;

/** A position may take long, or wait for the user's permission: few requests can't do without. */
export async function knownPosition() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const nothing = new Promise<undefined>((resolve) => {
    timer = setTimeout(() => resolve(undefined), LONGEST_WAIT);
  });
  const position = await Promise.race([getCurrentLocation(), nothing]);
  clearTimeout(timer);
  return position ?? undefined;
}
