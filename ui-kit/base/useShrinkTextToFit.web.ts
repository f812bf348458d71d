import { type ReactNode, type Ref, useLayoutEffect, useRef } from 'react';
import type { Text, TextStyle } from 'react-native';

const MIN_SCALE = 0.5;
const SCALE_STEP = 0.05;

// Tall letters may overflow their line by a few pixels. A text that is really cut off overflows by a whole
// line.
const ALLOWED_OVERFLOW = 10;

const isCut = ({ scrollWidth, clientWidth, scrollHeight, clientHeight }: HTMLElement) =>
  scrollWidth > clientWidth || scrollHeight > clientHeight + ALLOWED_OVERFLOW;

function shrink(text: HTMLElement) {
  if (text.style.zoom) text.style.zoom = '';
  if (!text.clientWidth) return;
  for (let scale = 1 - SCALE_STEP; isCut(text) && scale >= MIN_SCALE; scale -= SCALE_STEP)
    text.style.zoom = String(scale);
}

const texts = new Set<HTMLElement>();

const observer = new ResizeObserver((entries) => {
  for (const { target } of entries) shrink(target as HTMLElement);
});

// Measures all texts again when a font has loaded, because the letters of the fallback font have other
// widths.
document.fonts.addEventListener('loadingdone', () => texts.forEach(shrink));

/**
 * Shrinks a text to fit its box, at most to half its size. Replaces `adjustsFontSizeToFit`, which browsers
 * lack.
 */
export function useShrinkTextToFit(enabled: boolean, content: ReactNode): Ref<Text> | undefined {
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

  // Measures the text again when its content changes. Skips the first render: the observer above measures all
  // new texts together before the first paint, which is faster than measuring them one by one.
  const measuredContent = useRef(content);
  useLayoutEffect(() => {
    if (content === measuredContent.current) return;
    measuredContent.current = content;
    if (enabled && text.current) shrink(text.current as unknown as HTMLElement);
  }, [enabled, content]);

  return text;
}

/** Style for single-line texts. Cuts off text that is too wide, but not the dots below Arabic letters. */
export const clipOnlySideways = { overflowX: 'clip', overflowY: 'visible' } as TextStyle;
