import type { TextStyle } from 'react-native';

/** Returns the style unchanged: Android applies the font size setting to texts by itself. */
export const applyFontScaleInBrowser = (style: TextStyle, _maxMultiplier?: number) => style;
