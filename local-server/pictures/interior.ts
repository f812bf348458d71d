/*
 * Draws a room as an SVG from fixed shapes and randomly picked colors and details. drawInterior
 * paints the wall and the floor, then hands the same random source to one of five room functions,
 * which join strings of shapes, partly from shared helpers for windows, wall pictures, plants and
 * sofas. Later shapes cover earlier ones, so the order of the joined strings is the order of
 * depth. Picks advance the shared random source, so adding, removing or moving one changes the
 * choices that follow for the same seed.
 */
import type { Random } from '../random';
import {
  circle,
  createSvg,
  darken,
  ellipse,
  filledPath,
  gradient,
  HEIGHT,
  lighten,
  rect,
  strokedPath,
  WIDTH,
} from './shapes';

const walls = ['#f3efe8', '#e8ece9', '#efe7db', '#e6e2dc', '#e9edf0'];
const woods = ['#b98f63', '#9d7650', '#c9a67c', '#85644a'];
const fabrics = ['#5f7d72', '#8c9bb0', '#b98d72', '#6d7486', '#a7a48f', '#c2a46d'];
/**
 * The y position where wall and floor meet. The furniture is placed with fixed numbers that suit
 * this value and doesn't move with it.
 */
const FLOOR = 610;

function drawFloor(random: Random) {
  const color = random.pick([...woods, '#ded8cd', '#d4d2ce']);
  // The indexes 0 to 14 give x from -630 to 630 around the middle, with 0 for the one vertical
  // line. The factor 2.6 spreads the lines to 1638 on either side at the lower edge, which makes
  // the floor seem to recede.
  const boards = Array.from({ length: 15 }, (_, index) => {
    const x = (index - 7) * 90;
    return strokedPath(`M${WIDTH / 2 + x} ${FLOOR}L${WIDTH / 2 + x * 2.6} ${HEIGHT}`, darken(color, 0.16), 2);
  }).join('');
  // The white strip comes last, so it covers the upper ends of the board lines.
  return rect(0, FLOOR, WIDTH, HEIGHT - FLOOR, color) + boards + rect(0, FLOOR - 14, WIDTH, 16, '#ffffff');
}

function drawWindow(random: Random, x: number, y: number, width: number, height: number) {
  const curtain = random.pick(['#ffffff', '#ece3d4', ...fabrics.map((color) => lighten(color, 0.45))]);
  const houses = Array.from({ length: 5 }, (_, index) => {
    // Scales the skyline with the window: at a height of 330, houses are about 46 to 139 tall.
    const tall = random.between(0.14, 0.42) * height;
    return rect(x + index * (width / 5), y + height - tall, width / 5, tall, '#b9c3cc', { opacity: 0.8 });
  }).join('');
  // Each curtain is 74 wide and overlaps the glass by 12, the left one running from x - 62 to x +
  // 12. Both start at y - 26, the lower edge of the rod, and are joined last to hide the sides of
  // the frame.
  const folds = [x - 62, x + width - 12]
    .map(
      (left) =>
        rect(left, y - 26, 74, height + 90, curtain) +
        [14, 34, 54]
          .map((at) => rect(left + at, y - 26, 4, height + 90, '#000000', { opacity: 0.07 }))
          .join(''),
    )
    .join('');
  return (
    rect(x - 8, y - 8, width + 16, height + 16, '#ffffff') +
    rect(x, y, width, height, 'url(#view)') +
    houses +
    rect(x + width / 2 - 4, y, 8, height, '#ffffff') +
    rect(x - 80, y - 38, width + 160, 12, '#5b5148', { rx: 6 }) +
    folds
  );
}

/**
 * The hills are one path whose steps scale with the picture. At 250 by 170, the first peak lies 98
 * from the left and about 91 from the top.
 */
function drawWallPicture(random: Random, x: number, y: number, width: number, height: number) {
  const color = random.pick(fabrics);
  return (
    rect(x, y, width, height, '#3d3a36') +
    rect(x + 8, y + 8, width - 16, height - 16, '#f6f2ea') +
    circle(
      x + width * 0.62,
      y + height * 0.38,
      height * 0.14,
      random.pick(['#e0a65a', '#cf7f5a', '#d9bd73']),
    ) +
    filledPath(
      `M${x + 8} ${y + height - 8}l${width * 0.36} ${-height * 0.42}l${width * 0.2} ${height * 0.2}l${width * 0.16} ${-height * 0.14}L${x + width - 8} ${y + height - 8}Z`,
      color,
    )
  );
}

/**
 * `foot` is the y position of the pot's base. The leaves start at 0.25 of the height above it,
 * just below the pot's rim at 0.28, and the pot is painted over them to hide their ends.
 */
function drawPlant(random: Random, x: number, foot: number, height: number) {
  const leaves = Array.from({ length: 9 }, (_, index) => {
    // With a height of 260, the leaf tips spread from about 114 left to 114 right of the stem, in
    // steps of about 29.
    const reach = (index - 4) * height * 0.11;
    return strokedPath(
      `M${x} ${foot - height * 0.25}Q${x + reach * 0.4} ${foot - height * 0.8} ${x + reach} ${foot - height * random.between(0.62, 1)}`,
      index % 2 ? '#4b8750' : '#3a7044',
      13,
    );
  }).join('');
  return (
    leaves +
    filledPath(
      `M${x - 34} ${foot - height * 0.28}h68l-10 ${height * 0.28}h-48Z`,
      random.pick(['#e9e2d6', '#b8795a', '#4a4f55']),
    )
  );
}

function drawSofa(x: number, y: number, width: number, color: string) {
  const seats = 3;
  // Leaves 40 on each side for the arms. A width of 540 gives seats of about 153, and the cushions
  // are 8 narrower to leave gaps.
  const seat = (width - 80) / seats;
  const cushions = Array.from({ length: seats }, (_, index) =>
    rect(x + 40 + index * seat + 4, y + 82, seat - 8, 56, lighten(color, 0.12), { rx: 14 }),
  ).join('');
  // The arms and the front come after the cushions, because they cover their outer and lower
  // edges.
  return (
    ellipse(x + width / 2, y + 196, width * 0.54, 18, '#000000', { opacity: 0.2, filter: 'url(#soft)' }) +
    rect(x + 20, y, width - 40, 130, color, { rx: 24 }) +
    cushions +
    rect(x, y + 52, 58, 130, darken(color, 0.1), { rx: 22 }) +
    rect(x + width - 58, y + 52, 58, 130, darken(color, 0.1), { rx: 22 }) +
    rect(x + 40, y + 132, width - 80, 46, darken(color, 0.06), { rx: 10 })
  );
}

function living(random: Random) {
  const color = random.pick(fabrics);
  const accent = random.pick(fabrics);
  // The window and the wall picture swap sides so that they never overlap, and the plant stands on
  // the side away from the window.
  const isLeft = random.chance(0.5);
  return (
    drawWindow(random, isLeft ? 160 : 700, 130, 340, 330) +
    drawWallPicture(random, isLeft ? 720 : 230, 190, 250, 170) +
    filledPath(`M170 720H1030L1150 880H50Z`, lighten(accent, 0.55)) +
    filledPath(`M210 738H990L1080 862H120Z`, 'none', { stroke: accent, 'stroke-width': 5 }) +
    drawSofa(340, 470, 540, color) +
    rect(430, 490, 84, 70, accent, { rx: 12, transform: 'rotate(-8 470 520)' }) +
    rect(720, 490, 84, 70, lighten(accent, 0.35), { rx: 12, transform: 'rotate(9 760 520)' }) +
    ellipse(610, 760, 170, 34, random.pick(woods)) +
    ellipse(610, 752, 170, 34, '#f1ece3') +
    circle(640, 734, 16, '#c98d5b') +
    drawPlant(random, isLeft ? 1050 : 110, 690, 260)
  );
}

function majlis(random: Random) {
  const color = random.pick(['#8c2f39', '#2f5d62', '#7b5535', '#3f4f7a', '#6a4a6b']);
  const gold = '#d1a954';
  // Six seats of 172 with gaps of 10 reach from 60 to 1142. Those with an odd index get a gold
  // cushion.
  const seats = Array.from({ length: 6 }, (_, index) => {
    const x = 60 + index * 182;
    return (
      rect(x, 520, 172, 92, color, { rx: 16 }) +
      rect(x, 600, 172, 66, lighten(color, 0.1), { rx: 10 }) +
      rect(x + 8, 640, 156, 8, gold) +
      (index % 2 ? rect(x + 44, 530, 84, 64, gold, { rx: 10 }) : '')
    );
  }).join('');
  // The white arch has a radius of 120. The view inside it starts 16 further in and has a radius
  // of 104, so a white frame remains around it.
  const arches = [150, 480, 810]
    .map(
      (x) =>
        filledPath(`M${x} 440V240a120 120 0 0 1 240 0V440Z`, '#ffffff') +
        filledPath(`M${x + 16} 440V244a104 104 0 0 1 208 0V440Z`, 'url(#view)'),
    )
    .join('');
  return (
    arches +
    seats +
    filledPath('M240 712H960L1060 880H140Z', color) +
    filledPath('M270 728H930L1014 864H186Z', 'none', {
      stroke: gold,
      'stroke-width': 6,
      'stroke-dasharray': '18 10',
    }) +
    ellipse(600, 790, 130, 28, '#e9dfcd') +
    filledPath('M580 770q-6-46 20-58q26 12 20 58Z', gold)
  );
}

function bedroom(random: Random) {
  const color = random.pick(fabrics);
  const wood = random.pick(woods);
  // The bedside tables end at 300 and begin again at 900, which leaves room for the headboard from
  // 330 to 870.
  const lamps = [250, 950]
    .map(
      (x) =>
        rect(x - 50, 560, 100, 110, wood, { rx: 8 }) +
        rect(x - 6, 500, 12, 60, '#4a4f55') +
        filledPath(`M${x - 40} 506l16-60h48l16 60Z`, '#ffe9bd'),
    )
    .join('');
  // The bed is layered from the headboard over the sheet and pillows to the blanket. The blanket
  // widens by 50 on each side over a height of 180 and its light fold by 10 over 36, so their
  // slanted edges coincide.
  return (
    drawWindow(random, 80, 120, 220, 300) +
    drawWallPicture(random, 510, 120, 200, 130) +
    rect(330, 330, 540, 260, lighten(wood, 0.12), { rx: 18 }) +
    [390, 480, 570, 660, 750, 840].map((x) => rect(x, 340, 4, 240, '#000000', { opacity: 0.08 })).join('') +
    lamps +
    rect(320, 560, 560, 160, '#ffffff', { rx: 20 }) +
    rect(370, 500, 200, 90, '#ffffff', { rx: 26, stroke: '#e3ded6', 'stroke-width': 3 }) +
    rect(630, 500, 200, 90, '#ffffff', { rx: 26, stroke: '#e3ded6', 'stroke-width': 3 }) +
    filledPath('M306 640h588l50 180H256Z', color) +
    filledPath('M306 640h588l10 36H296Z', lighten(color, 0.3)) +
    rect(256, 812, 688, 26, darken(color, 0.14), { rx: 8 })
  );
}

function kitchen(random: Random) {
  const front = random.pick(['#f4f4f2', '#5f7d72', '#41505f', '#d9cbb4', '#8a9aa5']);
  const wood = random.pick(woods);
  // Draws only whole doors of 120. The range 690 to 1110 holds 3 and 90 to 1100 holds 8, so the
  // upper and lower rows both end at 1050.
  const doors = (y: number, height: number, from: number, to: number) =>
    Array.from({ length: Math.floor((to - from) / 120) }, (_, index) => {
      const x = from + index * 120;
      return (
        rect(x + 2, y, 116, height, front) +
        rect(x + 50, y + (height > 150 ? 16 : height - 20), 20, 5, '#8c8579', { rx: 2 })
      );
    }).join('');
  const stools = [330, 520, 710]
    .map(
      (x) =>
        ellipse(x + 40, 700, 46, 14, wood) +
        strokedPath(`M${x + 10} 706L${x - 8} 850M${x + 70} 706L${x + 88} 850`, '#3f444a', 8),
    )
    .join('');
  // The oven must follow the lower doors it covers, and the stools must follow the island they
  // stand in front of. The lamp cords end at 96, slightly inside the shades, which start at 92.
  return (
    doors(120, 180, 90, 450) +
    doors(120, 180, 690, 1110) +
    rect(470, 110, 200, 60, '#c8ccd0') +
    filledPath('M500 170h140l40 70H460Z', '#dfe3e6') +
    rect(90, 300, 1020, 130, '#e9e4da') +
    Array.from({ length: 12 }, (_, index) => rect(90 + index * 86, 300, 2, 130, '#cfc8bb')).join('') +
    rect(80, 430, 1040, 20, '#4c4f52') +
    doors(450, 160, 90, 1100) +
    rect(500, 452, 170, 156, '#2f3439', { rx: 6 }) +
    rect(520, 490, 130, 90, '#111417') +
    ellipse(585, 428, 60, 6, '#22262a') +
    strokedPath('M240 428v-58a24 24 0 0 1 48 0v10', '#aeb4b9', 9) +
    rect(220, 600, 780, 26, '#f7f4ee', { rx: 6 }) +
    rect(250, 626, 720, 190, lighten(front, 0.1)) +
    stools +
    circle(860, 586, 17, '#d98c3d') +
    circle(888, 588, 15, '#cf5f3d') +
    [420, 610, 800]
      .map(
        (x) =>
          strokedPath(`M${x} 0V96`, '#3d3a36', 3) + filledPath(`M${x - 34} 128q4-36 34-36t34 36Z`, '#d1a954'),
      )
      .join('')
  );
}

function bathroom(random: Random) {
  const wood = random.pick(woods);
  // The joints between the tiles are 62 apart in height, the last at 558, and 86 apart across. The
  // upright ones stop at the floor.
  const tiles = Array.from({ length: 10 }, (_, row) =>
    strokedPath(`M0 ${row * 62}H${WIDTH}`, '#ffffff', 2, { opacity: 0.8 }),
  ).join('');
  const columns = Array.from({ length: 15 }, (_, column) =>
    strokedPath(`M${column * 86} 0V${FLOOR}`, '#ffffff', 2, { opacity: 0.8 }),
  ).join('');
  // The shower glass is half transparent, so the tile lines joined before it show through. The
  // bath and the plant come later and stay solid.
  return (
    tiles +
    columns +
    circle(330, 260, 128, '#5b5148') +
    circle(330, 260, 118, '#cfe0e6') +
    filledPath('M250 320L370 150L400 172L290 344Z', '#ffffff', { opacity: 0.5 }) +
    rect(150, 470, 370, 24, '#f8f6f1', { rx: 6 }) +
    rect(160, 494, 350, 150, wood, { rx: 6 }) +
    rect(333, 504, 4, 130, '#000000', { opacity: 0.2 }) +
    ellipse(335, 466, 90, 22, '#ffffff') +
    strokedPath('M335 440v-40h36v16', '#b08d4c', 9) +
    rect(640, 90, 470, 540, '#cfe3ea', { opacity: 0.5, stroke: '#8fa4ad', 'stroke-width': 6 }) +
    strokedPath('M990 130v-6h-120v40', '#9aa1a6', 9) +
    ellipse(870, 172, 56, 9, '#9aa1a6') +
    filledPath('M650 560h440q0 150-90 150H740q-90 0-90-150Z', '#ffffff') +
    rect(640, 548, 460, 20, '#f1eee9', { rx: 10 }) +
    drawPlant(random, 580, 700, 190)
  );
}

/**
 * The keys also define the Room type, so a function added here becomes a valid room. It must
 * manage with the random source as its only argument.
 */
const rooms = { living, majlis, bedroom, kitchen, bathroom };
export type Room = keyof typeof rooms;

/**
 * Defines the "view" gradient for the room functions, whose windows and arches refer to it by id.
 * Renaming it here would leave them without their fill.
 */
export function drawInterior(random: Random, room: Room) {
  const wall = random.pick(walls);
  return createSvg(
    gradient('wall', lighten(wall, 0.25), darken(wall, 0.07)) + gradient('view', '#8cc3e6', '#f3e6cd'),
    rect(0, 0, WIDTH, HEIGHT, 'url(#wall)') + drawFloor(random) + rooms[room](random),
  );
}
