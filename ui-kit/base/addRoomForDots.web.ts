import type { TextStyle } from 'react-native';

/** Returns the style unchanged: browsers show the whole letters. */
export const addRoomForDots = (style: TextStyle) => style;
