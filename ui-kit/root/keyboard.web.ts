import { isRTL } from '../theme';

// What the platform leaves unpressed: its pressables answer to Enter, its texts to no key.
const PRESSED_WITH: Record<string, string[]> = {
  ' ': ['checkbox', 'radio', 'switch', 'tab'],
  Enter: ['link'],
};
const GROUPS: Record<string, string> = { radio: 'radiogroup', tab: 'tablist' };

function getDirection(key: string): number {
  if (key === 'ArrowDown' || key === (isRTL() ? 'ArrowLeft' : 'ArrowRight')) return 1;
  if (key === 'ArrowUp' || key === (isRTL() ? 'ArrowRight' : 'ArrowLeft')) return -1;
  return 0;
}

/** Presses what has the focus; arrows go from choice to choice. */
export function answerKey(event: KeyboardEvent) {
  const target = event.target as HTMLElement;
  const role = target.getAttribute('role') ?? '';
  if (PRESSED_WITH[event.key]?.includes(role)) {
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

/**
 * A browser leaves it where it is as long as a part of it is seen. What only takes over a lost focus
 * does not move the page.
 */
export function showWhole({ target, relatedTarget }: FocusEvent) {
  const element = target as HTMLElement;
  const isReached =
    relatedTarget && element.matches(':focus-visible') && !element.matches('input, textarea, canvas, h1');
  if (isReached) element.scrollIntoView({ block: 'nearest', inline: 'nearest' });
}

/** A browser begins before a text that was there from the start. A press still puts the caret where it is made. */
export function writeOn({ target }: FocusEvent) {
  const field = target as HTMLTextAreaElement;
  if (field.matches('textarea') && !field.selectionEnd)
    field.setSelectionRange(field.textLength, field.textLength);
}
