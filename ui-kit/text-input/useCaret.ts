import { type RefObject, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { TextInput, TextInputChangeEvent, TextInputSelectionChangeEvent } from 'react-native';
import { correctCaretAfterTap, findCaretAfterFormatting, skipSeparator } from './caret';

interface Selection {
  start: number;
  end: number;
}

const ARABIC_LETTER = /[\u0620-\u064a]/;

/**
 * Keeps the caret of a text input where the user expects it. Returns props for the input, and `restoreCaret`,
 * which must be called when typed text gets formatted. `text` is the formatted text.
 */
export function useCaret(input: RefObject<TextInput | null>, text = '', hasSeparators = false) {
  const moveCaret = (caret: number) => input.current?.setSelection(caret, caret);

  // React Native replaces the whole text with the formatted text, and Android then keeps only the relative
  // position of the caret: in "250,000", typing "75" after the "25" would result in "25,570,000". This effect
  // runs after the effect of React Native that replaces the text.
  const [typedText, setTypedText] = useState<{ afterCaret: string }>();
  const restore = useEffectEvent((afterCaret: string) =>
    moveCaret(skipSeparator(text, findCaretAfterFormatting(text, afterCaret))),
  );
  useLayoutEffect(() => {
    if (typedText?.afterCaret) restore(typedText.afterCaret);
  }, [typedText]);

  // Android reports the selection only when it differs from the last report, at first from 0.
  const selection = useRef<Selection>({ start: 0, end: 0 });
  const latestText = useRef(text);
  latestText.current = text;
  function correctAfterTap() {
    const { start, end } = selection.current;
    // Typing after the tap has already moved the caret.
    if (start !== end || text !== latestText.current || ARABIC_LETTER.test(text)) return;
    const caret = correctCaretAfterTap(text, end, hasSeparators);
    if (caret !== end) moveCaret(caret);
  }

  return {
    restoreCaret({ nativeEvent }: TextInputChangeEvent) {
      const { end } = (nativeEvent as { selection?: Selection }).selection ?? {
        end: nativeEvent.text.length,
      };
      setTypedText({ afterCaret: nativeEvent.text.slice(end) });
    },
    caretProps: {
      onSelectionChange({ nativeEvent }: TextInputSelectionChangeEvent) {
        selection.current = nativeEvent.selection;
      },
      // Waits for the new selection, which Android reports right after the tap.
      onPress: () => setTimeout(correctAfterTap, 50),
    },
  };
}
