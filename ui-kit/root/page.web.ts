import { FRAME_WIDTH } from '@/platform/window/index.web';
import { colors, fontFamilyMapping } from '../theme';
import { fontRanges } from './fontRanges';

const FACES = {
  light: 'Light',
  regular: 'Regular',
  medium: 'Medium',
  semiBold: 'SemiBold',
  bold: 'Bold',
} as const;

// What a device has of its own shows at once, until the face itself has come.
const OWN = ['Roboto', 'Helvetica Neue', 'Arial', 'Liberation Sans'];
const isBold = (weight: string) => /bold/i.test(weight);

// Each face answers to every weight, so that none is thickened a second time.
const drawFace = (weight: keyof typeof FACES, source: string) => `@font-face {
  font-family: "${fontFamilyMapping[weight]}";
  font-weight: 1 1000;
  font-display: swap;
  ${source}
}`;

const fontFaces = (Object.keys(FACES) as (keyof typeof FACES)[]).flatMap((weight) => [
  drawFace(
    weight,
    `src: ${OWN.map((name) => `local("${name}${isBold(weight) ? ' Bold' : ''}")`).join(', ')};`,
  ),
  // The browser asks the last one first.
  ...Object.entries(fontRanges).map(([script, range]) =>
    drawFace(
      weight,
      `src: url("/fonts/PlexSansArabic-${FACES[weight]}-${script}.woff2") format("woff2"); unicode-range: ${range};`,
    ),
  ),
]);

// The transform makes the body hold whatever is fixed to the window: overlays
// stay inside the frame too.
const page = `
/* Over all that the control holds, and in two colours, so that it is seen on every ground. */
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
/* Pressables lie inside the view that clips them. */
[data-shape] > :focus-visible { border-radius: inherit; }
/* Around the letters, not over them. */
[role=link]:focus-visible::after, [data-text]:focus-visible::after { inset: -3px -5px; }
/* The line below a chosen tab lies beside it. */
[role=tab]:focus-visible { z-index: 1; }
/* It has the focus to be read, not to be pressed. */
h1:focus-visible::after { content: none; }
canvas:focus-visible { outline: 2px solid ${colors.GRAY_08}; }
/* What the keyboard reaches comes to rest clear of the bars that lie over a page. */
* { scroll-padding-block: 72px; }
/* Where spaces are kept, Safari measures an Arabic word as two, and its picture falls apart. */
[data-captured] * { white-space: pre-line !important; }
/* As on Android, where only what is told to gives way to a long text. */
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

// A hand that trembles would select a letter, and a press that selects something counts for nothing.
function keepPress(event: Event) {
  const target = event.target instanceof Element ? event.target : (event.target as Node).parentElement;
  if (target && getComputedStyle(target).cursor === 'pointer') event.preventDefault();
}

export function installStyles() {
  const id = 'ui-kit';
  const element = document.getElementById(id) ?? document.createElement('style');
  element.id = id;
  element.textContent = [...fontFaces, page].join('\n');
  document.head.append(element);

  document.addEventListener('selectstart', keepPress);

  // iPhones enlarge a page at each small field, and leave it so. Their users may zoom all the same.
  const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]');
  if (viewport && CSS.supports('-webkit-touch-callout', 'none')) viewport.content += ', maximum-scale=1';
}
