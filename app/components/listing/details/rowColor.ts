import { colors, transparentColor } from '@/ui-kit';

/** The rows of the page's tables take turns, the first one is white. */
export const rowColor = (index: number) => (index % 2 ? transparentColor(colors.GRAY_01, 0.6) : colors.WHITE);
