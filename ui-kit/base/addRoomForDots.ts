import { PixelRatio, type TextStyle } from 'react-native';

// Android shows letters in the padding only if it is exactly as high as a number of pixels. The last digits
// keep React Native from rounding it down to the pixel before.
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
