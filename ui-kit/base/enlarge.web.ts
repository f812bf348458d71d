import type { TextStyle } from 'react-native';

const scale = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16;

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
