import { isRightToLeft } from '@/platform/layout';

export const isRTL = (force?: boolean) => Boolean(force) || isRightToLeft();

/** Previews can ask for reversed rows; the app itself follows the platform's direction. */
export const getStorybookRtl = (force?: boolean) =>
  ({ flexDirection: force ? 'row-reverse' : 'row' }) as const;
