/*
 * Draws one storey as a floor plan picture from a storey name and a seed. A layout function turns
 * the bedroom count into two rows of columns, `placeRooms` stretches both rows to one length on
 * either side of a corridor, and the loop in `drawFloorPlan` turns the placed rooms into SVG. Room
 * positions stay in plan units until `scale` is applied, while furniture and line widths are in
 * pixels. Labels are collected apart from the shapes and handed to `renderSvgWithLabels` at the
 * end.
 */
import { type Label, renderSvgWithLabels } from './labels';
import { circle, ellipse, group, rect, strokedPath } from './shapes';

const WIDTH = 1200;
const HEIGHT = 733;
const WALL = '#3d444c';
const INK = '#b4a893';
const SOFT = '#fffdf8';

/**
 * The keys define `Kind`, so a new room kind also needs an entry in `furniture`, or type checking
 * fails.
 */
const kinds = {
  master: { ar: 'غرفة رئيسية', en: 'Master', floor: '#f3e8d6' },
  bed: { ar: 'غرفة نوم', en: 'Bedroom', floor: '#f5ecdd' },
  bath: { ar: 'حمام', en: 'Bath', floor: '#dcebf0' },
  dressing: { ar: 'ملابس', en: 'Closet', floor: '#efe6da' },
  laundry: { ar: 'غسيل', en: 'Laundry', floor: '#e4e8e6' },
  kitchen: { ar: 'مطبخ', en: 'Kitchen', floor: '#e9ebe6' },
  living: { ar: 'صالة', en: 'Living', floor: '#f8f2e6' },
  majlis: { ar: 'مجلس', en: 'Majlis', floor: '#f2e4d4' },
  dining: { ar: 'طعام', en: 'Dining', floor: '#f6eee0' },
  stairs: { ar: 'درج', en: 'Stairs', floor: '#ece7de' },
};
type Kind = keyof typeof kinds;

/**
 * A column of a floor plan, with one room or two rooms behind each other. Columns are placed side by side.
 */
type Column = [width: number, room: Kind, behind?: Kind];

const wet: Column = [1.9, 'bath', 'dressing'];
const bed = (width = 3.5): Column => [width, 'bed'];
/**
 * Each further bedroom is 0.2 narrower: 3.7, 3.5, 3.3. A negative count gives no columns, which
 * `flat` relies on when it passes `count - 4`.
 */
const beds = (count: number) =>
  Array.from({ length: Math.max(0, count) }, (_, index) => bed(3.7 - index * 0.2));

const layouts: Record<string, (beds: number) => [outer: Column[], inner: Column[]]> = {
  // The outer row holds the master and up to three more bedrooms, and the rest move to the inner
  // row. With five bedrooms that is master plus three outside and one inside. With one bedroom,
  // the kitchen takes the free place in the outer row and the inner row has no kitchen or second
  // bath.
  flat: (count) => [
    [[4.3, 'master'], wet, ...(count > 1 ? beds(Math.min(count, 4) - 1) : [[3.2, 'kitchen'] as Column])],
    [
      [count > 1 ? 4 : 3.6, 'majlis'],
      [4.8, 'living'],
      ...(count > 1
        ? ([
            [3, 'kitchen'],
            [1.9, 'bath', 'laundry'],
          ] as Column[])
        : []),
      ...beds(count - 4),
    ],
  ],
  // Ignores the bedroom count: this storey has a fixed set of rooms with a single bedroom.
  ground: () => [
    [
      [5, 'majlis'],
      [1.9, 'bath', 'laundry'],
      [4, 'dining'],
      [3.8, 'kitchen'],
    ],
    [
      [5.6, 'living'],
      [2.7, 'stairs'],
      [3.8, 'bed'],
      [1.9, 'bath', 'dressing'],
    ],
  ],
  // The master counts as one bedroom and the others are split, with the odd one going to the outer
  // row. For four bedrooms, `count - 1` is 3, so two go outside and one inside.
  upper: (count) => [
    [[4.5, 'master'], wet, ...beds(Math.ceil((count - 1) / 2))],
    [[4.4, 'living'], [2.7, 'stairs'], [1.9, 'bath', 'laundry'], ...beds(Math.floor((count - 1) / 2))],
  ],
};

interface Room {
  kind: Kind;
  door: 'corridor' | 'column before' | 'room behind';
  x: number;
  y: number;
  width: number;
  height: number;
}

const drawPiece = (x: number, y: number, width: number, height: number, round = 5, fill = SOFT) =>
  rect(x, y, width, height, fill, { rx: round, stroke: INK, 'stroke-width': 2.5 });

// Draws the furniture of each room from above, in pixels. The outer wall is at the top.
const furniture: Record<Kind, (width: number, height: number) => string> = {
  // Pieces are placed from the middle of the room, so they stay centered when the row is
  // stretched. The same holds for the other entries that use `w / 2`.
  master: (w) =>
    drawPiece(w / 2 - 62, 14, 124, 122) +
    drawPiece(w / 2 - 52, 20, 46, 26) +
    drawPiece(w / 2 + 6, 20, 46, 26) +
    strokedPath(`M${w / 2 - 62} 66H${w / 2 + 62}`, INK, 2.5) +
    drawPiece(w / 2 - 98, 16, 30, 30) +
    drawPiece(w / 2 + 68, 16, 30, 30),
  bed: (w) =>
    drawPiece(w / 2 - 46, 14, 92, 116) +
    drawPiece(w / 2 - 34, 20, 68, 24) +
    strokedPath(`M${w / 2 - 46} 62H${w / 2 + 46}`, INK, 2.5) +
    drawPiece(w / 2 + 52, 16, 28, 28),
  bath: (w) =>
    drawPiece(w - 46, 12, 34, 46, 14) +
    drawPiece(w - 46, 10, 34, 12, 3) +
    drawPiece(12, 12, 44, 30) +
    ellipse(34, 27, 13, 8, SOFT, { stroke: INK, 'stroke-width': 2 }),
  dressing: (w) =>
    drawPiece(8, 8, w - 16, 24) + strokedPath(`M16 20H${w - 16}`, INK, 2, { 'stroke-dasharray': '3 7' }),
  laundry: (w) =>
    drawPiece(w - 50, 10, 40, 40) + circle(w - 30, 30, 13, SOFT, { stroke: INK, 'stroke-width': 2.5 }),
  // The second counter and the side benches of the majlis grow with the room's height. The four
  // circles form a two by two grid: `at` 3 gives x 35 and y 86.
  kitchen: (w, h) =>
    drawPiece(8, 8, w - 16, 38, 3) +
    drawPiece(8, 46, 38, h * 0.42, 3) +
    drawPiece(w / 2 - 6, 14, 48, 26) +
    [0, 1, 2, 3]
      .map((at) =>
        circle(20 + (at % 2) * 15, 70 + Math.floor(at / 2) * 16, 5.5, SOFT, {
          stroke: INK,
          'stroke-width': 2,
        }),
      )
      .join(''),
  living: (w) =>
    drawPiece(w / 2 - 96, 14, 192, 46, 12) +
    [-58, 0, 58].map((at) => drawPiece(w / 2 + at - 27, 24, 54, 34, 8)).join('') +
    drawPiece(w / 2 - 45, 76, 90, 34, 8),
  majlis: (w, h) =>
    drawPiece(10, 10, w - 20, 32, 8) +
    drawPiece(10, 42, 32, h * 0.46, 8) +
    drawPiece(w - 42, 42, 32, h * 0.46, 8) +
    drawPiece(w / 2 - 36, 62, 72, 40, 20),
  dining: (w) =>
    drawPiece(w / 2 - 66, 44, 132, 58, 8) +
    [-44, 0, 44]
      .map((at) => drawPiece(w / 2 + at - 14, 20, 28, 20) + drawPiece(w / 2 + at - 14, 106, 28, 20))
      .join(''),
  // Nine lines share 60% of the height, and the arrow on top of them points towards the outer
  // wall.
  stairs: (w, h) =>
    Array.from({ length: 9 }, (_, step) =>
      strokedPath(`M10 ${14 + (step * h * 0.6) / 9}H${w - 10}`, INK, 2.5),
    ).join('') + strokedPath(`M${w / 2} 14V${h * 0.58}M${w / 2 - 10} 28L${w / 2} 14l10 14`, INK, 3),
};

const CORRIDOR = 1.4;
/**
 * Depth of the outer row, then of the inner row. With the corridor between them, the plan is 4.1 +
 * 1.4 + 4.4 = 9.9 deep.
 */
const DEPTHS = [4.1, 4.4] as const;

function placeRooms(row: Column[], total: number, isInner: boolean): Room[] {
  // Both rows must end at the same wall, so the shorter one is widened in proportion. A flat with
  // one bedroom has rows of 9.4 and 8.4, so the inner columns grow by 9.4 / 8.4 and the 3.6 majlis
  // becomes about 4.03 wide.
  const stretch = total / row.reduce((sum, [width]) => sum + width, 0);
  const depth = isInner ? DEPTHS[1] : DEPTHS[0];
  const top = isInner ? DEPTHS[0] + CORRIDOR : 0;
  let x = 0;
  return row.flatMap(([size, kind, behind]): Room[] => {
    const width = size * stretch;
    const left = x;
    x += width;
    if (!behind) return [{ kind, door: 'corridor', x: left, y: top, width, height: depth }];
    const half = depth / 2;
    // The first room of a pair lies at the outer wall, which is the lower edge for the inner row.
    // There `top` is 5.5 and `half` is 2.2, so the first room starts at 7.7 and the one behind it
    // at 5.5, next to the corridor.
    const [outerTop, behindTop] = isInner ? [top + half, top] : [top, top + half];
    // A bath with a dressing room belongs to the bedroom beside it, so both halves open to the
    // column before. Such a column must therefore not come first in its row. In other pairs, the
    // room behind opens to the corridor and the outer room is reached through it.
    const isSuite = behind === 'dressing';
    return [
      { kind, door: isSuite ? 'column before' : 'room behind', x: left, y: outerTop, width, height: half },
      {
        kind: behind,
        door: isSuite ? 'column before' : 'corridor',
        x: left,
        y: behindTop,
        width,
        height: half,
      },
    ];
  });
}

export const isStoreyName = (name: string) => name in layouts;

/** Draws the floor plan of one storey. `seed` is the number of bedrooms times 100, plus the variant. */
export async function drawFloorPlan(storey: string, seed: number): Promise<Buffer | undefined> {
  // A seed of 302 means three bedrooms and variant 2. The variant's parity decides below whether
  // the plan is mirrored.
  const layout = layouts[storey]?.(Math.floor(seed / 100));
  if (!layout) return undefined;
  const [outer, inner] = layout;
  const sum = (row: Column[]) => row.reduce((all, [width]) => all + width, 0);
  const total = Math.max(sum(outer), sum(inner));
  const rooms = [...placeRooms(outer, total, false), ...placeRooms(inner, total, true)];
  const height = DEPTHS[0] + CORRIDOR + DEPTHS[1];
  // The tighter direction decides, so that the plan fits with its margins. The height allows 653 /
  // 9.9, about 66 pixels per unit, and the width becomes the limit once `total` exceeds about
  // 16.5.
  const scale = Math.min((WIDTH - 110) / total, (HEIGHT - 80) / height);
  const [left, top] = [(WIDTH - total * scale) / 2, (HEIGHT - height * scale) / 2];
  const isMirrored = seed % 2 === 1;
  // A rectangle is placed by its left edge, so mirroring must also subtract the width. In a plan
  // 10 wide, a room at 2 with width 3 moves to 5.
  const toPictureX = (x: number, width: number) => left + (isMirrored ? total - x - width : x) * scale;

  const labels: Label[] = [];
  // SVG paints in document order, so the layers are collected separately and joined after the
  // loop. Openings must come after walls, because doors and windows are rectangles that cover part
  // of the wall line.
  let floors = rect(left, top, total * scale, height * scale, '#faf5ea');
  let fittings = '';
  let walls = '';
  let openings = '';
  for (const { kind, door: leadsTo, x, y, width, height: depth } of rooms) {
    const isTop = y < DEPTHS[0];
    const [px, py, pw, ph] = [toPictureX(x, width), top + y * scale, width * scale, depth * scale];
    const { ar, en, floor } = kinds[kind];
    floors += rect(px, py, pw, ph, floor);
    // Furniture is drawn with the outer wall at y = 0. For the inner row, the drawing is flipped
    // and moved to the room's lower edge, so a piece at y 14 ends up 14 pixels above that edge.
    const turn = isTop ? `translate(${px} ${py})` : `translate(${px} ${py + ph}) scale(1 -1)`;
    fittings += group(furniture[kind](pw, ph), { transform: turn });
    walls += rect(px, py, pw, ph, 'none', { stroke: WALL, 'stroke-width': 8 });

    // Gives windows only to rooms that touch an outer wall. The tolerance absorbs rounding errors
    // from adding the fractional depths.
    const isOutside = isTop ? y === 0 : y + depth > height - 0.01;
    if (isOutside) {
      const wide = pw * (pw > 150 ? 0.5 : 0.34);
      const at = isTop ? py - 5 : py + ph - 5;
      openings += rect(px + (pw - wide) / 2, at, wide, 10, '#d7eaf2', { stroke: WALL, 'stroke-width': 2 });
    }
    // The door shrinks with the room so that its swing fits inside. In an unstretched bath 1.9
    // wide and 2.05 deep at scale 66, the limits are 58, about 53 and about 35, so it is about 35
    // pixels wide.
    const door = Math.min(58, pw * 0.42, ph * 0.26);
    // The edge of the room that faces the corridor. For the outer half of a pair, it is the wall
    // shared with the room behind.
    const doorY = isTop ? py + ph : py;
    // Each gap is painted in the floor color over the wall. For a neighboring column it lies on
    // the side of the previous column, which is the right side when the plan is mirrored.
    if (leadsTo === 'corridor') {
      const dx = px + 16;
      const swing = isTop ? -door : door;
      // The living room is open to the corridor along its width except 16 pixels at each end, and
      // gets no door leaf.
      const opening = kind === 'living' ? pw - 32 : door;
      openings += rect(dx, doorY - 5, opening, 10, floor);
      if (kind !== 'living') {
        // The leaf stands open into the room, and the quarter circle runs from its tip to the
        // other end of the gap. The sweep flag changes with the row, because the leaf points up in
        // the outer row and down in the inner one.
        openings +=
          strokedPath(`M${dx} ${doorY}v${swing}`, WALL, 3) +
          strokedPath(
            `M${dx} ${doorY + swing}A${door} ${door} 0 0 ${isTop ? 1 : 0} ${dx + door} ${doorY}`,
            INK,
            2,
          );
      }
    } else if (leadsTo === 'room behind') openings += rect(px + 16, doorY - 5, pw * 0.4, 10, floor);
    else openings += rect(px + (isMirrored ? pw - 5 : -5), py + ph * 0.5, 10, ph * 0.36, floor);

    // True for the halves of a pair, 2.05 or 2.2 deep, and false for full rooms of 4.1 or 4.4.
    // Small rooms get smaller text without measures.
    const isSmall = depth < 3;
    const x0 = px + pw / 2 + (isSmall ? 0 : 14);
    const fromCorridor = isSmall ? ph * (isOutside ? 0.32 : 0.44) : 78;
    // Text is measured from the corridor side, because the furniture starts at the outer wall.
    const middle = isTop ? py + ph - fromCorridor : py + fromCorridor;
    const size = isSmall ? 20 : 28;
    labels.push({ text: ar, x: x0, y: middle - size * 0.55, size, weight: 'bold' });
    const measures = isSmall ? en : `${en} ${width.toFixed(1)} × ${depth.toFixed(1)}`;
    labels.push({ text: measures, x: x0, y: middle + size * 0.75, size: size * 0.7, color: '#6d665a' });
  }
  // Middle of the corridor, where the entrance gap and the green arrow go. They sit on the left
  // edge, or on the right when mirrored.
  const entrance = top + (DEPTHS[0] + CORRIDOR / 2) * scale;
  const edge = isMirrored ? left + total * scale : left;
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}">` +
    rect(0, 0, WIDTH, HEIGHT, '#ffffff') +
    floors +
    fittings +
    walls +
    rect(left, top, total * scale, height * scale, 'none', { stroke: WALL, 'stroke-width': 14 }) +
    openings +
    rect(edge - 9, entrance - 32, 18, 64, '#faf5ea') +
    strokedPath(`M${edge + (isMirrored ? 44 : -44)} ${entrance}H${edge}`, '#2f7d3b', 6) +
    strokedPath(
      isMirrored
        ? `M${edge + 18} ${entrance - 14}L${edge} ${entrance}l18 14`
        : `M${edge - 18} ${entrance - 14}L${edge} ${entrance}l-18 14`,
      '#2f7d3b',
      6,
    ) +
    '</svg>';
  return renderSvgWithLabels(svg, labels);
}
