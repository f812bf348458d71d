import { isRTL } from '../theme';

const PRESSED_WITH_SPACE = ['checkbox', 'radio', 'switch', 'tab'];
const GROUPS: Record<string, string> = { radio: 'radiogroup', tab: 'tablist' };

function getDirection(key: string): number {
  if (key === 'ArrowDown' || key === (isRTL() ? 'ArrowLeft' : 'ArrowRight')) return 1;
  if (key === 'ArrowUp' || key === (isRTL() ? 'ArrowRight' : 'ArrowLeft')) return -1;
  return 0;
}

/**
 * The platform's pressables answer to Enter alone. Space presses these too, and
 * arrows go from choice to choice.
 */
export function answerKey(event: KeyboardEvent) {
  const target = event.target as HTMLElement;
  const role = target.getAttribute('role') ?? '';
  if (event.key === ' ' && PRESSED_WITH_SPACE.includes(role)) {
    event.preventDefault();
    target.click();
  }

  const direction = getDirection(event.key);
  const group = GROUPS[role] && target.closest(`[role=${GROUPS[role]}]`);
  if (!direction || !group) return;
  event.preventDefault();
  const choices = [...group.querySelectorAll<HTMLElement>(`[role=${role}]`)];
  const next = choices.at((choices.indexOf(target) + direction) % choices.length);
  next?.focus();
  next?.click();
}
