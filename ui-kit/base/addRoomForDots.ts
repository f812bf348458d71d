import { PixelRatio, type TextStyle } from 'react-native';

// A whole number of pixels: with a fraction, Android cuts off the letters in the padding. The small addition
// keeps React Native from rounding down to one pixel less.
const ROOM = PixelRatio.roundToNearestPixel(4) + 0.00001;

/**
 * Android cuts off what is below the last line of a text, such as the dots of "أرضي". Extends the text
 * downwards, without moving the views below it.
 */
export function addRoomForDots(style: TextStyle): TextStyle {
  const { margin, marginVertical = margin, marginBottom = marginVertical ?? 0 } = style;
  const { padding, paddingVertical = padding, paddingBottom = paddingVertical ?? 0 } = style;
  // A background or a border would become higher, and a text with a fixed height would have less room.
  const isBox = Object.keys(style).some((name) =>
    /^(background|border|height|maxHeight|minHeight)/.test(name),
  );
  if (isBox || typeof marginBottom !== 'number' || typeof paddingBottom !== 'number') return style;
  return { ...style, marginBottom: marginBottom - ROOM, paddingBottom: paddingBottom + ROOM };
}
