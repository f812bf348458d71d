import { Keyboard, type TextInput } from 'react-native';

/**
 * Closed by the phone's back key, the keyboard has left the focus in its field, and would not come
 * again for that one.
 */
export function openKeyboard(input: TextInput | null) {
  if (!Keyboard.isVisible()) input?.blur();
  input?.focus();
}
