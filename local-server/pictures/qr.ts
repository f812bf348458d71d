/*
 * Turns a text into a PNG of its QR code, by joining the dark cells into one SVG path that sharp
 * renders.
 */
import sharp from 'sharp';
import { toQR } from 'toqr';

const CELL = 12;
const MARGIN = 4;

export async function drawQrCode(text: string) {
  const cells = toQR(text);
  // The cells are a flat, row by row square: 441 cells give side 21 and a 348 pixel image.
  const side = Math.sqrt(cells.length);
  const size = (side + 2 * MARGIN) * CELL;
  const squares = Array.from(cells, (isDark, index) =>
    isDark
      ? `M${((index % side) + MARGIN) * CELL} ${(Math.floor(index / side) + MARGIN) * CELL}h${CELL}v${CELL}h-${CELL}z`
      : '',
  ).join('');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}"><rect width="100%" height="100%" fill="#fff"/><path d="${squares}"/></svg>`;
  return { type: 'image/png', bytes: await sharp(Buffer.from(svg)).png().toBuffer() };
}
