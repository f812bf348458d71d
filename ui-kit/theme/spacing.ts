const UNIT = 4;

/** Returns the length of a number of spacing steps. Half steps are allowed. */
export const step = (steps: number) => steps * UNIT;

const PROPERTIES = {
  m: 'margin',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mr: 'marginRight',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  p: 'padding',
  pt: 'paddingTop',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  pr: 'paddingRight',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
} as const;

type Properties = typeof PROPERTIES;
type Key = keyof Properties;
const STEPS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15] as const;
type Step = (typeof STEPS)[number];

type Spacing = {
  [Name in `${Key}${Step | ''}`]: Name extends `${infer Side extends Key}${Step | ''}`
    ? { [Property in Properties[Side]]: number }
    : never;
};

/**
 * Styles for margins and padding: `mt3` is a top margin of 3 steps, `px2` a horizontal padding of 2 steps,
 * and `p` a padding of 1 step.
 */
export const spacing = Object.fromEntries(
  Object.entries(PROPERTIES).flatMap(([key, property]) => [
    [key, { [property]: step(1) }],
    ...STEPS.map((steps) => [`${key}${steps}`, { [property]: step(steps) }]),
  ]),
) as Spacing;
