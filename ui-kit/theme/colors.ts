export const colors = {
  PRIMARY_01: '#e0f2de',
  PRIMARY_02: '#b7e7b3',
  PRIMARY_03: '#93d68d',
  PRIMARY_04: '#6dbe66',
  PRIMARY_05: '#52b44a',
  PRIMARY_06: '#28a01e',
  PRIMARY_07: '#128308',
  PRIMARY_08: '#0a6902',
  PRIMARY_09: '#075301',
  BLUE_01: '#e4eef5',
  BLUE_02: '#cbe2f3',
  BLUE_03: '#5db3f0',
  BLUE_04: '#38a1ed',
  BLUE_05: '#1a8fe3',
  BLUE_06: '#097bcd',
  BLUE_07: '#0167b1',
  BLUE_08: '#025692',
  BLUE_09: '#02406c',
  BLUE_10: '#262758',
  YELLOW_01: '#faecd6',
  YELLOW_02: '#f5daaf',
  YELLOW_03: '#f4c783',
  YELLOW_04: '#f4b85c',
  YELLOW_05: '#e09f3e',
  YELLOW_06: '#ce871d',
  YELLOW_07: '#b46c01',
  YELLOW_08: '#925802',
  YELLOW_09: '#654614',
  RED_01: '#f4dbdb',
  RED_02: '#e6afb0',
  RED_03: '#df8b8c',
  RED_04: '#d15859',
  RED_05: '#c03132',
  RED_06: '#ac1517',
  RED_07: '#900a0b',
  RED_08: '#6d0202',
  RED_09: '#510101',
  GRAY_01: '#edf0f1',
  GRAY_02: '#d2d7df',
  GRAY_03: '#a2abb5',
  GRAY_04: '#858f9b',
  GRAY_05: '#66717e',
  GRAY_06: '#495666',
  GRAY_07: '#333f4f',
  GRAY_08: '#1a2532',
  GRAY_09: '#0c1520',
  GOLDEN_01: '#fef8cb',
  GOLDEN_02: '#feef98',
  GOLDEN_03: '#fce465',
  GOLDEN_04: '#fad83e',
  GOLDEN_05: '#f8c500',
  GOLDEN_06: '#d5a400',
  GOLDEN_07: '#b28600',
  GOLDEN_08: '#8f6900',
  GOLDEN_09: '#775400',
  WHITE: '#ffffff',
  BLACK: '#000000',
  PRIMARY: '#52b44a',
  BLUE: '#1a8fe3',
  YELLOW: '#e09f3e',
  GOLDEN: '#f8c500',
  RED: '#c03132',
  GRAY: '#66717e',
} as const;

/**
 * Returns the color for a name such as "gray" or "primary", in upper or lower case. `shade` is 1 (light) to 9
 * (dark).
 */
export function getColorShade(name = 'white', shade = 5): string | undefined {
  const hue = name.toUpperCase();
  if (hue === 'WHITE' || hue === 'BLACK') return colors[hue];
  const key = `${hue}_0${Math.min(Math.max(shade, 1), 9)}`;
  return (colors as Record<string, string>)[key];
}

export function getBackgroundColor(name?: string, shade = 1): { backgroundColor?: string } {
  return { backgroundColor: getColorShade(name, shade) };
}

/** Adds transparency to a color. `color` is "#" and six hexadecimal digits, `alpha` is 0 to 1. */
export function transparentColor(color: string, alpha: number): string {
  return (
    color +
    Math.ceil(alpha * 255)
      .toString(16)
      .padStart(2, '0')
  );
}

export function twoToneBackground(row: number): 'white' | 'gray' {
  return row % 2 === 1 ? 'white' : 'gray';
}
