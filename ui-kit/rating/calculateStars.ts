import { clampNumber } from '../fields';
import { colors } from '../theme';

export type StarState = 'full' | 'half' | 'empty';

/** Converts a percentage to a color and five stars, rounded down to half a star. */
export function calculateStars(value: number): [color: string, stars: StarState[]] {
  const percentage = clampNumber(value, 0, 100);
  const halfSteps = Math.floor(percentage / 10);
  const color = percentage < 40 ? colors.RED : percentage < 70 ? colors.YELLOW : colors.PRIMARY;
  const stars = Array.from({ length: 5 }, (_, index): StarState => {
    const halves = halfSteps - 2 * index;
    if (halves >= 2) return 'full';
    return halves === 1 ? 'half' : 'empty';
  });
  return [color, stars];
}
