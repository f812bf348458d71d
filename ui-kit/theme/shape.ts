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

// Returns the style of a shadow. Browsers don't support `elevation`, so they get a box shadow of about the
// same size.
function createElevation(elevation: number): { boxShadow?: string; elevation?: number } {
  if (Platform.OS !== 'web') return { elevation };
  return { boxShadow: `0 ${elevation / 4}px ${elevation}px ${transparentColor(colors.GRAY_09, 0.2)}` };
}

export const shadows = {
  none: createElevation(0),
  xs: createElevation(4),
  sm: createElevation(6),
  md: createElevation(9),
  lg: createElevation(18),
  xl: createElevation(28),
};
