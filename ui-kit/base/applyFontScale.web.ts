import type { TextStyle } from 'react-native';
import { getFontScale } from '@/platform/window';

const fontScale = getFontScale();

/** Multiplies font size and line height by the font scale that the user set in the browser. */
export function applyFontScale(style: TextStyle, maxMultiplier = fontScale): TextStyle {
  const multiplier = Math.min(fontScale, maxMultiplier);
  if (multiplier === 1) return style;
  const { fontSize, lineHeight } = style;
  return {
    ...style,
    ...(fontSize && { fontSize: fontSize * multiplier }),
    ...(lineHeight && { lineHeight: lineHeight * multiplier }),
  };
}
