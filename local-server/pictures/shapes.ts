/**
 * Builds SVG markup as plain strings, which callers join in painting order and wrap with
 * `createSvg`. Shape helpers take their required values as parameters and pass optional ones
 * through `formatAttributes`. The color helpers work on hex strings, so their results can be used
 * directly as fills.
 */
export const WIDTH = 1200;
export const HEIGHT = 900;

type Attributes = Record<string, string | number | undefined>;

/**
 * Leaves out undefined values, so callers can pass optional attributes without a check. Zero and
 * empty strings are kept.
 */
const formatAttributes = (attributes: Attributes) =>
  Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => ` ${name}="${value}"`)
    .join('');

/**
 * `more` must not repeat an attribute that is already written here, such as `fill`, because
 * duplicate attributes make the SVG invalid. This applies to the other shapes too.
 */
export const rect = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  more: Attributes = {},
) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}"${formatAttributes(more)}/>`;
export const circle = (cx: number, cy: number, r: number, fill: string, more: Attributes = {}) =>
  `<circle cx="${cx}" cy="${cy}" r="${r}" fill="${fill}"${formatAttributes(more)}/>`;
export const ellipse = (
  cx: number,
  cy: number,
  rx: number,
  ry: number,
  fill: string,
  more: Attributes = {},
) => `<ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="${fill}"${formatAttributes(more)}/>`;
export const filledPath = (d: string, fill: string, more: Attributes = {}) =>
  `<path d="${d}" fill="${fill}"${formatAttributes(more)}/>`;
export const strokedPath = (d: string, stroke: string, width: number, more: Attributes = {}) =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round"${formatAttributes(more)}/>`;
export const group = (content: string, more: Attributes = {}) => `<g${formatAttributes(more)}>${content}</g>`;

/**
 * Runs from top to bottom, or from left to right if `horizontal`. Shapes refer to it as
 * `url(#id)`, so the id must be unique within the picture.
 */
export const gradient = (id: string, from: string, to: string, horizontal = false) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${horizontal ? 1 : 0}" y2="${horizontal ? 0 : 1}">` +
  `<stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

// Mixes two colors. `share` is the weight of the second color, from 0 to 1.
export function mixColors(from: string, to: string, share: number) {
  // Reads two hex digits, so colors must have the form `#rrggbb`; short forms like `#fff` don't
  // work.
  const channel = (color: string, at: number) => Number.parseInt(color.slice(at, at + 2), 16);
  // Black mixed with white at share 0.25 gives 63.75 per channel, rounded to 64, so `#404040`.
  const mixed = [1, 3, 5].map((at) => Math.round(channel(from, at) * (1 - share) + channel(to, at) * share));
  // Without the padding, a channel below 16 would give one digit and an invalid color.
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}
export const darken = (color: string, share: number) => mixColors(color, '#1b2230', share);
export const lighten = (color: string, share: number) => mixColors(color, '#ffffff', share);

/**
 * The filter areas are larger than the shapes, so that the blur isn't cut off at their edges.
 */
export const createSvg = (gradients: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" width="${WIDTH}" height="${HEIGHT}">` +
  `<defs>${gradients}<filter id="soft" x="-30%" y="-30%" width="160%" height="160%">` +
  `<feGaussianBlur stdDeviation="14"/></filter><filter id="glow" x="-60%" y="-60%" width="220%" height="220%">` +
  `<feGaussianBlur stdDeviation="40"/></filter></defs>${content}</svg>`;
