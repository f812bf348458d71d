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

export const shadows = {
  none: { elevation: 0 },
  xs: { elevation: 4 },
  sm: { elevation: 6 },
  md: { elevation: 9 },
  lg: { elevation: 18 },
  xl: { elevation: 28 },
} as const;
