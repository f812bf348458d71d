import { FRAME_WIDTH } from '@/platform/window/index.web';
import { colors, fontFamilyMapping } from '../theme';
import { fontRanges } from './fontRanges';

const FONT_FILES = {
  light: 'Light',
  regular: 'Regular',
  medium: 'Medium',
  semiBold: 'SemiBold',
  bold: 'Bold',
} as const;

// Fonts installed on the device, shown until the app's own font has loaded.
const FALLBACK_FONTS = ['Roboto', 'Helvetica Neue', 'Arial', 'Liberation Sans'];
const isBold = (weight: string) => /bold/i.test(weight);

// Declares each font file for all font weights. Otherwise browsers would make bold fonts even bolder.
const createFontFace = (weight: keyof typeof FONT_FILES, source: string) => `@font-face {
  font-family: "${fontFamilyMapping[weight]}";
  font-weight: 1 1000;
  font-display: swap;
  ${source}
}`;

const fontFaces = (Object.keys(FONT_FILES) as (keyof typeof FONT_FILES)[]).flatMap((weight) => [
  createFontFace(
    weight,
    `src: ${FALLBACK_FONTS.map((name) => `local("${name}${isBold(weight) ? ' Bold' : ''}")`).join(', ')};`,
  ),
  // The app's own font must come after the fallback fonts, because browsers try the last declared font first.
  ...Object.entries(fontRanges).map(([script, range]) =>
    createFontFace(
      weight,
      `src: url("/fonts/PlexSansArabic-${FONT_FILES[weight]}-${script}.woff2") format("woff2"); unicode-range: ${range};`,
    ),
  ),
]);

// The `transform` on the body keeps elements with a fixed position, such as overlays, inside the phone frame.
const pageStyles = `
/* The focus ring lies above the content of the control. Two colors make it visible on any background. */
:focus-visible { outline: none; }
:focus-visible::after {
  border-radius: inherit;
  box-shadow: inset 0 0 0 2px ${colors.GRAY_08}, inset 0 0 0 3px ${colors.WHITE};
  content: '';
  inset: 0;
  pointer-events: none;
  position: absolute;
  z-index: 1;
}
/* The focus ring of a pressable gets the corners of the view that clips the pressable. */
[data-shape] > :focus-visible { border-radius: inherit; }
/* Shows the focus ring around the text instead of on top of the letters. */
[role=link]:focus-visible::after, [data-text]:focus-visible::after { inset: -3px -5px; }
/* Otherwise the indicator line of the selected tab would cover the focus ring. */
[role=tab]:focus-visible { z-index: 1; }
/* Headings get the focus only so that screen readers read them. They can't be pressed. */
h1:focus-visible::after { content: none; }
canvas:focus-visible { outline: 2px solid ${colors.GRAY_08}; }
/* Keeps focused elements from scrolling below the bars at the top and bottom of a screen. */
* { scroll-padding-block: 72px; }
/* For views that are captured as an image. If spaces were preserved, Safari would split Arabic words. */
[data-captured] * { white-space: pre-line !important; }
/* Keeps icons from shrinking beside a long text, as on Android. */
svg { flex-shrink: 0; }
@media (min-width: ${FRAME_WIDTH + 1}px) {
  html { background: ${colors.GRAY_02}; }
  body {
    background: ${colors.WHITE};
    box-shadow: 0 0 40px ${colors.GRAY_03};
    margin: 0 auto !important;
    max-width: ${FRAME_WIDTH}px;
    transform: translate(0);
  }
}
@media (prefers-reduced-motion: reduce) {
  * { transition-duration: 0s !important; }
}`;

// Prevents text selection on pressable elements. Otherwise, a small mouse movement during a press would
// select a letter, and the press would be ignored.
function preventTextSelection(event: Event) {
  const target = event.target instanceof Element ? event.target : (event.target as Node).parentElement;
  if (target && getComputedStyle(target).cursor === 'pointer') event.preventDefault();
}

export function setUpWebPage() {
  const id = 'ui-kit';
  const element = document.getElementById(id) ?? document.createElement('style');
  element.id = id;
  element.textContent = [...fontFaces, pageStyles].join('\n');
  document.head.append(element);

  document.addEventListener('selectstart', preventTextSelection);

  // Prevents iPhones from zooming in on small text fields. Users can still zoom by themselves.
  const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]');
  if (viewport && CSS.supports('-webkit-touch-callout', 'none')) viewport.content += ', maximum-scale=1';
}
