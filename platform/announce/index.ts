import { AccessibilityInfo, type View } from 'react-native';

/** Tells whoever listens to the screen of something that has come without their doing. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);

/** Takes a screen reader to what has just opened elsewhere on the page. */
export function readNext(view: View | null) {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
