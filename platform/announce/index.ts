import { AccessibilityInfo, type View } from 'react-native';

/** Makes the screen reader say the text. Use this for changes that the user didn't cause. */
export const announceForAccessibility = (text: string) => AccessibilityInfo.announceForAccessibility(text);

/** Moves the screen reader's focus to a view that has just opened elsewhere on the screen. */
export function moveScreenReaderFocus(view: View | null) {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
