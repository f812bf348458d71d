import { colors } from './colors';

const HUES = {
  gray: 'GRAY',
  green: 'PRIMARY',
  blue: 'BLUE',
  yellow: 'YELLOW',
  red: 'RED',
  golden: 'GOLDEN',
} as const;

const SHADES = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;

export type ShadeKey = 'white' | 'black' | `${keyof typeof HUES}_${(typeof SHADES)[number]}`;

/** Creates a style for each color of the palette, with the names white, black, gray_1 to golden_9. */
export function createShadeStyles<Style>(createStyle: (color: string) => Style): Record<ShadeKey, Style> {
  const shades = Object.entries(HUES).flatMap(([family, hue]) =>
    SHADES.map((shade) => [
      `${family}_${shade}`,
      createStyle(colors[`${hue}_0${shade}` as keyof typeof colors]),
    ]),
  );
  return {
    white: createStyle(colors.WHITE),
    black: createStyle(colors.BLACK),
    ...Object.fromEntries(shades),
  };
}
