import type { TextStyle } from 'react-native';
import { textScale } from '@/platform/window';

const scale = textScale();

/** Texts are as large as the reader has set them in the browser. */
export function enlarge(style: TextStyle, most = scale): TextStyle {
  const times = Math.min(scale, most);
  if (times === 1) return style;
  const { fontSize, lineHeight } = style;
  return {
    ...style,
    ...(fontSize && { fontSize: fontSize * times }),
    ...(lineHeight && { lineHeight: lineHeight * times }),
  };
}
