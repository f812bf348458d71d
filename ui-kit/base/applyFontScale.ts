import type { TextStyle } from 'react-native';
import { getFontScale } from '@/platform/window';

/**
 * Android applies the font size setting to texts by itself. But since Android 14, it enlarges letters more
 * than line heights, and then cuts off the dots below the last letter. So enlarged texts use the line height
 * of the font, except in places without more room.
 */
export const applyFontScale = (style: TextStyle, maxMultiplier?: number): TextStyle =>
  getFontScale() > 1 && maxMultiplier === undefined ? { ...style, lineHeight: undefined } : style;
