import { isRightToLeft } from '@/platform/layout';

export const isRTL = (force?: boolean) => Boolean(force) || isRightToLeft();

/**
 * Returns the style of a row. With `force`, the row is reversed, for previews only: in the app, rows follow
 * the text direction by themselves.
 */
export const getStorybookRtl = (force?: boolean) =>
  ({ flexDirection: force ? 'row-reverse' : 'row' }) as const;
