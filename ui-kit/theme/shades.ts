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

/** One entry for each palette colour: white, black, gray_1 ... golden_9. */
export function eachShade<Entry>(entry: (color: string) => Entry): Record<ShadeKey, Entry> {
  const shades = Object.entries(HUES).flatMap(([family, hue]) =>
    SHADES.map((shade) => [`${family}_${shade}`, entry(colors[`${hue}_0${shade}` as keyof typeof colors])]),
  );
  return { white: entry(colors.WHITE), black: entry(colors.BLACK), ...Object.fromEntries(shades) };
}
