import { Keyboard, type TextInput } from 'react-native';

/**
 * Focuses a text input and opens the keyboard. If the user has closed the keyboard with the back button, the
 * input still has the focus, and `focus` alone wouldn't open the keyboard. So `blur` is called first.
 */
export function openKeyboard(input: TextInput | null) {
  if (!Keyboard.isVisible()) input?.blur();
  input?.focus();
}
