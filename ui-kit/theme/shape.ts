import { Platform } from 'react-native';
import { colors, transparentColor } from './colors';

export const radius = { none: 0, xs: 4, sm: 8, md: 12, lg: 16, xl: 20 } as const;

export const rounded = {
  none: { borderRadius: 0 },
  xs: { borderRadius: 4 },
  sm: { borderRadius: 8 },
  md: { borderRadius: 12 },
  lg: { borderRadius: 16 },
  xl: { borderRadius: 20 },
  circle: { borderRadius: 180 },
} as const;

// Browsers know no elevation: there a shadow of about its size is drawn.
function raised(elevation: number): { boxShadow?: string; elevation?: number } {
  if (Platform.OS !== 'web') return { elevation };
  return { boxShadow: `0 ${elevation / 4}px ${elevation}px ${transparentColor(colors.GRAY_09, 0.2)}` };
}

export const shadows = {
  none: raised(0),
  xs: raised(4),
  sm: raised(6),
  md: raised(9),
  lg: raised(18),
  xl: raised(28),
};
