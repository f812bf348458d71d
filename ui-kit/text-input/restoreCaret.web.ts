import type { TextInputChangeEvent } from 'react-native';

const countCharacters = (text: string) => text.replace(/[^\p{L}\p{N}.٫]/gu, '').length;

/**
 * Keeps the caret before the same characters when typed text is formatted. Browsers move the caret to the end
 * whenever the formatted text differs from the typed text.
 */
export function restoreCaret(event: TextInputChangeEvent) {
  const input = event.target as unknown as HTMLInputElement;
  const { inputType } = event.nativeEvent as unknown as InputEvent;
  const charactersAfterCaret = countCharacters(input.value.slice(input.selectionStart ?? input.value.length));
  if (charactersAfterCaret === 0) return;
  requestAnimationFrame(() => {
    let caret = input.value.length;
    while (caret > 0 && countCharacters(input.value.slice(caret)) < charactersAfterCaret) caret -= 1;
    // Puts the caret before a separator, such as the comma in "1,234". If the caret were after the comma,
    // backspace would delete only the comma, and the formatting would add it again.
    if (inputType !== 'deleteContentForward') {
      while (caret > 0 && countCharacters(input.value.charAt(caret - 1)) === 0) caret -= 1;
    }
    input.setSelectionRange(caret, caret);
  });
}
