import type { TextInputChangeEvent } from 'react-native';

const countCharacters = (text: string) => text.replace(/[^\p{L}\p{N}.٫]/gu, '').length;

/**
 * A browser moves the caret to the end whenever the shown text is not the one
 * typed. It belongs before the same characters as it was.
 */
export function keepCaret(event: TextInputChangeEvent) {
  const input = event.target as unknown as HTMLInputElement;
  const { inputType } = event.nativeEvent as unknown as InputEvent;
  const after = countCharacters(input.value.slice(input.selectionStart ?? input.value.length));
  if (after === 0) return;
  requestAnimationFrame(() => {
    let caret = input.value.length;
    while (caret > 0 && countCharacters(input.value.slice(caret)) < after) caret -= 1;
    // On the far side of a comma, or the next press of the key would take only the comma again.
    if (inputType !== 'deleteContentForward') {
      while (caret > 0 && countCharacters(input.value.charAt(caret - 1)) === 0) caret -= 1;
    }
    input.setSelectionRange(caret, caret);
  });
}
