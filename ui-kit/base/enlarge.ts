import type { TextStyle } from 'react-native';

/** The platform enlarges texts by itself. */
export const enlarge = (style: TextStyle, _most?: number) => style;
