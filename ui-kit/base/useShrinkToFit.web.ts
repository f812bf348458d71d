import { type ReactNode, type Ref, useLayoutEffect, useRef } from 'react';
import type { Text, TextStyle } from 'react-native';

const SMALLEST = 0.5;
const STEP = 0.05;

// Tall letters may leave their line by some points; a cut text lacks a whole line.
const LINE = 10;

const isCut = ({ scrollWidth, clientWidth, scrollHeight, clientHeight }: HTMLElement) =>
  scrollWidth > clientWidth || scrollHeight > clientHeight + LINE;

function shrink(text: HTMLElement) {
  if (text.style.zoom) text.style.zoom = '';
  if (!text.clientWidth) return;
  for (let scale = 1 - STEP; isCut(text) && scale >= SMALLEST; scale -= STEP) text.style.zoom = String(scale);
}

const texts = new Set<HTMLElement>();

const observer = new ResizeObserver((entries) => {
  for (const { target } of entries) shrink(target as HTMLElement);
});

// A letter drawn before its font had come took another width.
document.fonts.addEventListener('loadingdone', () => texts.forEach(shrink));

/** Browsers can't shrink a text to its box; what is still too long is cut at half the size. */
export function useShrinkToFit(enabled: boolean, content: ReactNode): Ref<Text> | undefined {
  const text = useRef<Text>(null);

  useLayoutEffect(() => {
    const element = text.current as unknown as HTMLElement | null;
    if (!enabled || !element) return;
    texts.add(element);
    observer.observe(element);
    return () => {
      texts.delete(element);
      observer.unobserve(element);
    };
  }, [enabled]);

  // The observer measures a new text before it is painted, together with all others; here it
  // would cost a layout for each.
  const measured = useRef(content);
  useLayoutEffect(() => {
    if (content === measured.current) return;
    measured.current = content;
    if (enabled && text.current) shrink(text.current as unknown as HTMLElement);
  }, [enabled, content]);

  return text;
}

/** One line is cut at its end only, not through the dots below its letters. */
export const wholeLetters = { overflowX: 'clip', overflowY: 'visible' } as TextStyle;
