import { colors, transparentColor } from '@/ui-kit';

/**
 * Returns the background color of a table row. Rows alternate between white and gray, starting with white.
 */
export const getAlternatingRowColor = (index: number) =>
  index % 2 ? transparentColor(colors.GRAY_01, 0.6) : colors.WHITE;
