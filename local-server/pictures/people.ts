/*
 * Draws square SVG pictures of people, logos, region icons and badges and returns them as text.
 * Portraits and logos take their colors or shapes from a random source made from the seed, region
 * icons choose a color by remainder, and the placeholder and badges are fixed drawings. They all
 * go through createSvg, where the ground 'none' leaves the background transparent.
 */
import { createRandom } from '../random';

/**
 * Sets only the output size. The shapes use the coordinates of the fixed 400 by 400 viewBox.
 */
const SIZE = 400;
const grounds = ['#dfe9f3', '#e8e2d6', '#dcebe2', '#eee0dc', '#e3e1ee'];
const cloths = ['#ffffff', '#f4f1ea', '#31455c', '#5d6f5b', '#7a5a48'];
const marks = ['#1d6f6a', '#2f5d9b', '#8a5a2b', '#6a3f6f', '#3d6b35'];

const createSvg = (ground: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="0 0 400 400"><rect width="400" height="400" fill="${ground}"/>${content}</svg>`;

/**
 * The factor and the two skipped numbers decide where a seed's sequence starts, so changing them
 * gives existing seeds different portraits and logos.
 */
function createPictureRandom(seed: number) {
  const random = createRandom(seed * 31);
  random.next();
  random.next();
  return random;
}

export function drawPortrait(seed: number) {
  const random = createPictureRandom(seed);
  // Used for both body and headdress. A white headdress is drawn slightly darker to set it off
  // from the body.
  const cloth = random.pick(cloths);
  return createSvg(
    random.pick(grounds),
    `<path d="M60 400q10-130 140-130t140 130Z" fill="${cloth}"/><circle cx="200" cy="165" r="78" fill="${random.pick(['#d9a984', '#c99570', '#e5bd9a'])}"/><path d="M112 190q-6-120 88-122t88 122q-16-66-88-66t-88 66Z" fill="${cloth === '#ffffff' ? '#e9e6df' : cloth}"/>`,
  );
}

/** Draws an office's logo. */
export function drawOfficeLogo(seed: number) {
  const random = createPictureRandom(seed);
  const color = random.pick(marks);
  // Drawn in white first and recolored below to match the circle, so the windows look like
  // openings in the white house.
  const windows = [150, 212]
    .map((x) => `<rect x="${x}" y="215" width="38" height="38" rx="4" fill="#fff"/>`)
    .join('');
  return createSvg(
    'none',
    `<circle cx="200" cy="200" r="200" fill="${color}"/><path d="M95 205L200 105l105 100h-28v90H123v-90Z" fill="#ffffff"/><g opacity=".85">${windows.replaceAll('#fff', color)}</g>`,
  );
}

/** Draws a project's white logo, which is shown on the project's color. */
export function drawProjectLogo(seed: number) {
  const random = createPictureRandom(seed);
  const towers = [20, 90, 160, 230, 300]
    .map((x) => {
      // The towers stand on y 370, so a height of 120 starts at 250 and one of 330 at 40.
      const height = random.integer(120, 330);
      return `<rect x="${x}" y="${370 - height}" width="56" height="${height}" rx="8" fill="#fff"/>`;
    })
    .join('');
  return createSvg('none', `${towers}<rect x="10" y="378" width="380" height="14" rx="7" fill="#fff"/>`);
}

/** Draws the placeholder for users without a photo. */
export const drawAvatarPlaceholder = () =>
  createSvg(
    '#e6e9ee',
    '<circle cx="200" cy="155" r="72" fill="#aab3c0"/><path d="M60 400q10-140 140-140t140 140Z" fill="#aab3c0"/>',
  );

/**
 * The remainder picks one of the five marks: seed 7 gives index 2. The seed must be a whole number
 * of at least 0 to find a color.
 */
export const drawRegionIcon = (seed: number) =>
  createSvg(
    'none',
    `<circle cx="200" cy="200" r="190" fill="#fff"/><circle cx="200" cy="200" r="172" fill="${marks[seed % marks.length]}"/><path d="M200 330V190M200 190q-70-60-110-10 60-20 110 10 0-80-70-100 60 0 70 100 10-100 70-100-70 20-70 100 50-30 110-10-40-50-110 10" fill="#fff" stroke="#fff" stroke-width="14" stroke-linejoin="round"/>`,
  );

const tick = 'M125 205l52 52 100-112';
const star = 'M200 105l29 62 68 8-50 47 13 67-60-33-60 33 13-67-50-47 68-8Z';
const house = 'M112 205l88-82 88 82v92H112Z';
const badges: Record<string, { color: string; sign: string; filled?: boolean }> = {
  'subscribed-1': { color: '#52b44a', sign: star, filled: true },
  'subscribed-2': { color: '#e09f3e', sign: star, filled: true },
  'subscribed-3': { color: '#1a8fe3', sign: star, filled: true },
  'committed-to-fees': { color: '#52b44a', sign: tick },
  'verified-office': { color: '#1a8fe3', sign: tick },
  'land-expert': { color: '#8a5a2b', sign: 'M105 265l62-92 42 58 28-38 58 72Z', filled: true },
  'picture-expert': { color: '#6a3f6f', sign: 'M110 150h45l20-28h50l20 28h45v120H110Z', filled: true },
  'apartment-expert': { color: '#2f5d9b', sign: house, filled: true },
};

/** Draws a user badge, e.g. "verified-office". */
export function drawUserBadge(name: string) {
  const badge = badges[name];
  if (!badge) return undefined;
  const { color, sign, filled } = badge;
  // The tick is an open line and needs a stroke, as a fill would turn it into a triangle. The
  // closed shapes are marked `filled` instead.
  const paint = filled
    ? 'fill="#fff"'
    : 'fill="none" stroke="#fff" stroke-width="38" stroke-linecap="round" stroke-linejoin="round"';
  return createSvg('none', `<circle cx="200" cy="200" r="190" fill="${color}"/><path d="${sign}" ${paint}/>`);
}
