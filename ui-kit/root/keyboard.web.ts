import { isRTL } from '../theme';

// The controls, by role, that the app itself must press when the user presses a key. react-native-web doesn't
// do this: its `Pressable` reacts to the space key only if it is a button, and its `Text` reacts to no key.
const ROLES_PRESSED_BY: Record<string, string[]> = {
  ' ': ['checkbox', 'radio', 'switch', 'tab'],
  Enter: ['link'],
};
const GROUP_ROLES: Record<string, string> = { radio: 'radiogroup', tab: 'tablist' };

function getDirection(key: string): number {
  if (key === 'ArrowDown' || key === (isRTL() ? 'ArrowLeft' : 'ArrowRight')) return 1;
  if (key === 'ArrowUp' || key === (isRTL() ? 'ArrowRight' : 'ArrowLeft')) return -1;
  return 0;
}

/**
 * Handles keys that react-native-web ignores: Space or Enter presses the focused control, and arrow keys
 * select the next or previous radio button or tab.
 */
export function activateOrSelectControlByKey(event: KeyboardEvent) {
  const target = event.target as HTMLElement;
  const role = target.getAttribute('role') ?? '';
  if (ROLES_PRESSED_BY[event.key]?.includes(role)) {
    event.preventDefault();
    target.click();
  }

  const direction = getDirection(event.key);
  const group = GROUP_ROLES[role] && target.closest(`[role=${GROUP_ROLES[role]}]`);
  if (!direction || !group) return;
  event.preventDefault();
  const choices = [...group.querySelectorAll<HTMLElement>(`[role=${role}]`)];
  const next = choices.at((choices.indexOf(target) + direction) % choices.length);
  next?.focus();
  next?.click();
}

/**
 * Scrolls an element that got the keyboard focus fully into view. Browsers don't scroll if a part of the
 * element is already visible. Doesn't scroll if the focus moved only because the focused element disappeared.
 */
export function scrollFocusedIntoView({ target, relatedTarget }: FocusEvent) {
  const element = target as HTMLElement;
  const isReached =
    relatedTarget && element.matches(':focus-visible') && !element.matches('input, textarea, canvas, h1');
  if (isReached) element.scrollIntoView({ block: 'nearest', inline: 'nearest' });
}

/**
 * Puts the caret at the end of a focused text area. Browsers put the caret before a text that was already
 * there. A click still puts the caret where the user clicks.
 */
export function moveTextAreaCaretToEnd({ target }: FocusEvent) {
  const field = target as HTMLTextAreaElement;
  if (field.matches('textarea') && !field.selectionEnd)
    field.setSelectionRange(field.textLength, field.textLength);
}
