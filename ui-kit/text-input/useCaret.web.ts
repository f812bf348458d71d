import type { TextInputChangeEvent } from 'react-native';
import { correctCaretAfterTap, findCaretAfterFormatting, skipSeparator } from './caret';

/** Browsers move the caret to the end whenever the formatted text differs from the typed text. */
function restoreCaret(event: TextInputChangeEvent) {
  const input = event.target as unknown as HTMLInputElement;
  const { inputType } = event.nativeEvent as unknown as InputEvent;
  const textAfterCaret = input.value.slice(input.selectionStart ?? input.value.length);
  if (!textAfterCaret) return;
  requestAnimationFrame(() => {
    const { value } = input;
    const caret = findCaretAfterFormatting(value, textAfterCaret);
    const position = inputType === 'deleteContentForward' ? caret : skipSeparator(value, caret);
    input.setSelectionRange(position, position);
  });
}

/** See `useCaret.ts`. */
export function useCaret(_input: unknown, _text?: string, hasSeparators = false) {
  function correctAfterTap(input: HTMLInputElement) {
    const { value, selectionStart, selectionEnd } = input;
    // Inputs for email addresses don't report the caret.
    if (selectionEnd === null || selectionStart !== selectionEnd) return;
    if (getComputedStyle(input).direction !== 'ltr') return;
    const caret = correctCaretAfterTap(value, selectionEnd, hasSeparators);
    if (caret !== selectionEnd) input.setSelectionRange(caret, caret);
  }
  const caretProps = {
    onClick({ currentTarget: input }: { currentTarget: HTMLInputElement }) {
      // If text was selected, browsers move the caret only after the click event.
      if (input.selectionStart === input.selectionEnd) correctAfterTap(input);
      else requestAnimationFrame(() => correctAfterTap(input));
    },
  } as object;
  return { restoreCaret, caretProps };
}
