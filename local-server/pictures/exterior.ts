/*
 * Draws a building or a plot of land in its surroundings as SVG. drawExterior picks the light,
 * paints the sky and background, and lets one function per kind add the main subject. The helpers
 * return pieces of markup that are joined in painting order, so later pieces cover earlier ones.
 * They all draw from the same random source, which means that adding, removing or moving a draw
 * changes what follows it in the picture. Vertical positions grow downward, and buildings stand on
 * GROUND.
 */
import type { Random } from '../random';
import {
  circle,
  createSvg,
  darken,
  ellipse,
  filledPath,
  gradient,
  group,
  HEIGHT,
  lighten,
  mixColors,
  rect,
  strokedPath,
  WIDTH,
} from './shapes';

/**
 * The lit value is the chance that a window glows, and shade is the color mixed into walls and
 * sand, so that they match the sky. The second sky color also tints the skyline and the hills.
 */
interface Light {
  sky: [string, string];
  sun: string;
  lit: number;
  shade: string;
}

const lights: Light[] = [
  { sky: ['#5aa7dd', '#e4f2f7'], sun: '#fffdf0', lit: 0, shade: '#ffffff' },
  { sky: ['#3f8fce', '#f7ead2'], sun: '#fff3cf', lit: 0.1, shade: '#fff4dd' },
  { sky: ['#5b78ab', '#f8c690'], sun: '#ffdc9c', lit: 0.55, shade: '#f7cfa5' },
  { sky: ['#26375f', '#dd9a86'], sun: '#ffc28f', lit: 0.95, shade: '#a98d95' },
];
const walls = ['#efe6d6', '#e6d8c0', '#f4f1ea', '#d9c5a5', '#e9e4dc', '#dccfbd'];
const accents = ['#8a5f3c', '#5d6670', '#a9825a', '#3f4952', '#75543b', '#b59b7a'];
const GROUND = 690;

/**
 * The foot is the vertical position of the trunk's base. The crown moves sideways by the lean, up
 * to 22 pixels, and drawPalmAtEdge counts on that limit.
 */
function drawPalm(random: Random, x: number, foot: number, height: number) {
  const lean = random.between(-22, 22);
  const top = foot - height;
  const crown = x + lean;
  const green = random.pick(['#3f7a45', '#4d8a4b', '#35683f']);
  // Eleven leaves fan out over a half circle, from the left over the top to the right. For a
  // length of 100, the first one ends 100 to the left and 42 below the crown, while the middle one
  // ends 13 above it.
  const leaves = Array.from({ length: 11 }, (_, index) => {
    const angle = Math.PI * (index / 10) + Math.PI;
    const length = height * random.between(0.34, 0.44);
    const endX = crown + Math.cos(angle) * length;
    const endY = top + Math.sin(angle) * length * 0.55 + length * 0.42;
    const bendX = crown + Math.cos(angle) * length * 0.55;
    const bendY = top + Math.sin(angle) * length * 0.75 - length * 0.12;
    return strokedPath(
      `M${crown} ${top}Q${bendX} ${bendY} ${endX} ${endY}`,
      index % 2 ? green : lighten(green, 0.14),
      height * 0.035,
    );
  }).join('');
  return (
    ellipse(x, foot + 4, height * 0.2, 9, '#000000', { opacity: 0.18 }) +
    strokedPath(
      `M${x} ${foot}Q${x + lean * 0.2} ${foot - height * 0.5} ${crown} ${top}`,
      '#8c6f50',
      height * 0.05,
    ) +
    leaves +
    circle(crown, top + 6, height * 0.028, '#7b5a32')
  );
}

// Lists crop pictures to the middle 880 pixels, so palms must be fully inside or outside that area.
function drawPalmAtEdge(random: Random, side: 'left' | 'right') {
  // Half the width of the crown: leaves reach at most 0.44 of the height, half of their stroke
  // adds 0.0175, and the trunk leans up to 22. A height of 300 gives 160, so a palm on the left
  // stands at 330 and stays right of 170, or at -10 and stays left of 150. Larger leaves or more
  // lean in drawPalm need a larger value here.
  const height = random.between(230, 340);
  const crown = height * 0.46 + 22;
  const x = random.chance(0.4) ? 170 + crown : 150 - crown;
  return drawPalm(random, side === 'left' ? x : WIDTH - x, GROUND + 24, height);
}

/**
 * Four overlapping circles are spread evenly around x. For a size of 40 their centers are at -33,
 * -11, 11 and 33, and only their heights, sizes and shades vary.
 */
function drawBush(random: Random, x: number, foot: number, size: number) {
  const green = random.pick(['#4f8f4c', '#3e7d47', '#6aa257']);
  return [0, 1, 2, 3]
    .map((index) =>
      circle(
        x + (index - 1.5) * size * 0.55,
        foot - size * random.between(0.35, 0.6),
        size * random.between(0.42, 0.6),
        mixColors(green, index % 2 ? '#ffffff' : '#1f4a2b', 0.1),
      ),
    )
    .join('');
}

function drawSkyline(random: Random, light: Light) {
  let content = '';
  // Starts left of the picture, so that no gap shows at the edge. Each pass moves at least 50
  // pixels, which ends the loop, but the number of passes, and thus of draws, depends on the
  // widths.
  for (let x = -20; x < WIDTH; ) {
    const width = random.between(50, 130);
    const height = random.between(40, 190);
    // The blocks reach 30 pixels below GROUND, where the street or lawn that is painted later
    // covers their feet.
    content += rect(x, GROUND - height - 30, width, height + 60, mixColors(light.sky[1], '#6f7f96', 0.32), {
      opacity: 0.75,
    });
    x += width + random.between(0, 26);
  }
  return content;
}

/**
 * The size is that of the glass; the frame adds 4 pixels on each side. Panes wider than 60 get a
 * bar in the middle. A glowing window draws one more random value than a dark one, so the light
 * also influences later details.
 */
function drawWindow(random: Random, light: Light, x: number, y: number, width: number, height: number) {
  const isLit = random.chance(light.lit);
  const glass = isLit ? random.pick(['#ffd993', '#ffe6b4', '#f9c878']) : '#6d8ca3';
  const frame = '#3c444e';
  return (
    rect(x - 4, y - 4, width + 8, height + 8, frame) +
    rect(x, y, width, height, glass) +
    filledPath(
      `M${x} ${y + height}L${x} ${y + height * 0.35}L${x + width * 0.75} ${y}L${x + width} ${y}Z`,
      '#ffffff',
      {
        opacity: isLit ? 0.16 : 0.22,
      },
    ) +
    (width > 60 ? rect(x + width / 2 - 2, y, 4, height, frame) : '')
  );
}

/**
 * gateAt is the left edge of the gate opening, which is 168 wide. The slats fill it: the first
 * starts at 6, and the last starts at 151 and ends at 160.
 */
function drawFence(random: Random, wall: string, accent: string, gateAt: number) {
  const top = GROUND - 78;
  const gate = 168;
  const slats = Array.from({ length: 11 }, (_, index) =>
    rect(gateAt + 6 + index * 14.5, top - 6, 9, 82, index % 2 ? accent : lighten(accent, 0.1)),
  ).join('');
  const lamps = [gateAt - 22, gateAt + gate + 8]
    .map((x) => rect(x, top - 30, 16, 22, '#ffe2a3') + rect(x - 3, top - 35, 22, 6, darken(accent, 0.3)))
    .join('');
  // The surround of the gate is painted over the evenly spaced wall panels and hides those that it
  // meets. The bushes have their feet at the top of the wall, so they rise above it.
  return (
    rect(0, top, WIDTH, 80, wall) +
    rect(0, top - 8, WIDTH, 12, lighten(wall, 0.35)) +
    rect(0, top + 4, WIDTH, 8, '#000000', { opacity: 0.08 }) +
    Array.from({ length: 9 }, (_, index) => rect(index * 150 + 36, top + 22, 74, 34, darken(wall, 0.1))).join(
      '',
    ) +
    rect(gateAt - 14, top - 14, gate + 28, 94, darken(wall, 0.06)) +
    slats +
    lamps +
    drawBush(random, gateAt - 90, top, 46) +
    drawBush(random, gateAt + gate + 110, top, 40)
  );
}

/**
 * The wall comes first, then the raised part with its accent panel, then the windows and finally
 * the fence, which hides the lowest part of the house.
 */
function villa(random: Random, light: Light) {
  const wall = mixColors(random.pick(walls), light.shade, 0.22);
  const accent = random.pick(accents);
  const floors = random.integer(2, 3);
  const width = random.between(640, 780);
  const left = (WIDTH - width) / 2 + random.between(-50, 50);
  const storey = 150;
  // Three floors put the top at 690 - 450 - 40 = 200, and two put it at 350.
  const top = GROUND - floors * storey - 40;
  const split = random.between(0.34, 0.5);
  const tower = width * split;

  let content = rect(left + 24, top + 34, width, GROUND - top - 50, '#000000', {
    opacity: 0.22,
    filter: 'url(#soft)',
  });
  content += rect(left, top + 44, width, GROUND - top - 44, wall);
  content += rect(left + width * 0.86, top + 44, width * 0.14, GROUND - top - 44, darken(wall, 0.12));
  content += rect(left - 10, top + 34, width + 20, 16, lighten(wall, 0.4));
  // The raised part beside the entrance.
  content += rect(left + 40, top - 26, tower, GROUND - top + 26, lighten(wall, 0.12));
  content += rect(left + 30, top - 38, tower + 20, 16, accent);
  content += rect(left + 40 + tower, top - 22, 18, GROUND - top + 20, '#000000', { opacity: 0.12 });
  const panel = tower * 0.34;
  content += rect(left + 40 + tower * 0.1, top + 6, panel, GROUND - top - 20, accent);
  // Thin dark lines, 20 pixels apart, divide the accent panel into boards and stop 30 pixels above
  // the ground.
  for (let y = top + 16; y < GROUND - 30; y += 20) {
    content += rect(left + 40 + tower * 0.1, y, panel, 3, '#000000', { opacity: 0.16 });
  }
  for (let floor = 0; floor < floors; floor += 1) {
    const y = top + 74 + floor * storey;
    content += drawWindow(random, light, left + 40 + tower * 0.56, y - 30, tower * 0.3, 98);
    // The space right of the raised part. A width of 700 and a split of 0.4 leave 700 - 280 - 80 =
    // 340; two windows then get 170 each, of which the pane takes 62 percent, about 105. The
    // number of windows is drawn for each floor, so floors can differ.
    const room = width - tower - 80;
    const count = random.integer(2, 3);
    for (let index = 0; index < count; index += 1) {
      const paneWidth = (room / count) * 0.62;
      content += drawWindow(random, light, left + tower + 84 + index * (room / count), y, paneWidth, 84);
    }
    // Floor 0 is the top one, because y grows downward. The last floor is at ground level, so it
    // gets no balcony and doesn't draw a random value for one.
    if (floor < floors - 1 && random.chance(0.7)) {
      const balcony = left + tower + 66;
      content +=
        rect(balcony, y + 96, room + 6, 10, lighten(wall, 0.3)) +
        rect(balcony, y + 52, room + 6, 44, '#bcd6e2', { opacity: 0.45 }) +
        rect(balcony, y + 48, room + 6, 5, '#49525c');
    }
  }
  return content + drawFence(random, darken(wall, 0.04), accent, left + width * 0.58);
}

function tower(random: Random, light: Light) {
  const wall = mixColors(random.pick(walls), light.shade, 0.2);
  const accent = random.pick(accents);
  const floors = random.integer(5, 8);
  const columns = random.integer(4, 6);
  const width = columns * random.between(106, 122);
  const left = (WIDTH - width) / 2 + random.between(-70, 70);
  // Storeys shrink as floors are added, so that the building keeps nearly the same height: 5
  // floors of 112 make 560 and 8 floors of 74.5 make 596. With the 66 pixels of the ground level,
  // the top lies between 64 and 28.
  const storey = 500 / floors + 12;
  const top = GROUND - floors * storey - 66;
  const cell = width / columns;

  let content = rect(left + 26, top + 26, width, GROUND - top, '#000000', {
    opacity: 0.22,
    filter: 'url(#soft)',
  });
  content +=
    rect(left, top, width, GROUND - top, wall) +
    rect(left - 8, top - 12, width + 16, 16, lighten(wall, 0.35));
  content += rect(left + width * 0.3, top - 44, width * 0.24, 34, darken(wall, 0.1));
  for (let column = 0; column < columns; column += 1) {
    const x = left + column * cell;
    // One column near the middle gets the accent color and no balconies; with 4 or 5 columns it is
    // the third. The color must be painted before the windows of that column.
    const isAccent = column === Math.floor(columns / 2);
    if (isAccent) content += rect(x, top, cell, GROUND - top, accent);
    for (let floor = 0; floor < floors; floor += 1) {
      const y = top + 22 + floor * storey;
      content += drawWindow(random, light, x + cell * 0.2, y, cell * 0.6, storey * 0.55);
      if (!isAccent) {
        content +=
          rect(x + cell * 0.1, y + storey * 0.62, cell * 0.8, 5, lighten(wall, 0.4)) +
          rect(x + cell * 0.1, y + storey * 0.4, cell * 0.8, storey * 0.22, '#d3e3ea', { opacity: 0.5 });
      }
    }
  }
  content += rect(left, GROUND - 66, width, 66, darken(wall, 0.2));
  content +=
    rect(left + width / 2 - 50, GROUND - 60, 100, 60, '#ffe0a6') +
    rect(left + width / 2 - 3, GROUND - 60, 6, 60, accent);
  // Leaves out the panes that would touch the entrance. Half of the entrance is 50 and half of a
  // pane 35, so a distance above 90 between their centers keeps at least 5 pixels free.
  for (let x = left + 18; x < left + width - 90; x += 96) {
    if (Math.abs(x + 35 - left - width / 2) > 90) content += rect(x, GROUND - 54, 70, 42, '#9db6c4');
  }
  return content;
}

function shop(random: Random, light: Light) {
  const wall = mixColors(random.pick(walls), light.shade, 0.2);
  const left = 120;
  const width = WIDTH - 240;
  const top = GROUND - 290;
  const units = random.integer(3, 4);
  const cell = width / units;
  let content =
    rect(left, top, width, 290, wall) + rect(left - 12, top - 14, width + 24, 18, lighten(wall, 0.3));
  for (let index = 0; index < units; index += 1) {
    const x = left + index * cell;
    const color = random.pick(['#2f6f8f', '#8d4a3a', '#3d7a55', '#a87f34', '#5a5f86']);
    content +=
      rect(x + 16, top + 30, cell - 32, 54, color) +
      rect(x + cell * 0.26, top + 50, cell * 0.48, 12, '#ffffff', { opacity: 0.85, rx: 6 }) +
      rect(x + 16, top + 106, cell - 32, 184, '#33404a') +
      rect(x + 24, top + 114, cell - 48, 176, random.chance(0.75) ? '#ffe6b8' : '#93b0bf') +
      rect(x + cell / 2 - 3, top + 114, 6, 176, '#33404a');
    // Six slanted stripes form the awning, each shifted 6 pixels to the right over its height of
    // 34. They are added last, since they hang over the upper edge of the shop window.
    const stripes = Array.from({ length: 6 }, (_, stripe) => {
      const part = (cell - 20) / 6;
      return filledPath(
        `M${x + 10 + stripe * part} ${top + 88}h${part}l6 34h${-part}Z`,
        stripe % 2 ? '#ffffff' : color,
      );
    }).join('');
    content += stripes;
  }
  return content;
}

function land(random: Random, light: Light) {
  const sand = mixColors(random.pick(['#dcbf92', '#cfae7f', '#e3cda6']), light.shade, 0.15);
  // Two ridges, the back one first. The back ridge has its base at 560 and rises by up to 110, the
  // front one has its base at 606 and rises by up to 50. Their color weights are 0.35 and 0.43.
  const hills = [0.4, 0.24]
    .map((share, index) => {
      const y = 560 + index * 46;
      const points = Array.from(
        { length: 7 },
        (_, at) => `${at * 200} ${y - random.between(0, 110 - index * 60)}`,
      );
      return filledPath(
        `M0 ${HEIGHT}L0 ${y}L${points.join('L')}L${WIDTH} ${HEIGHT}Z`,
        mixColors(light.sky[1], '#a1835f', 0.55 - share * 0.5),
      );
    })
    .join('');
  // The corners are listed around the plot, because the outline joins them in this order. The far
  // side is 670 wide and the near side 940, which makes the plot appear to lie flat.
  const corners = [
    [260, 690],
    [930, 660],
    [1090, 800],
    [150, 840],
  ] as const;
  const outline = `M${corners.map(([x, y]) => `${x} ${y}`).join('L')}Z`;
  const posts = corners
    .map(([x, y]) => rect(x - 5, y - 64, 10, 66, '#f4f4f0') + rect(x - 5, y - 64, 10, 18, '#c03132'))
    .join('');
  const pebbles = Array.from({ length: 46 }, () =>
    ellipse(random.between(0, WIDTH), random.between(650, 890), random.between(2, 9), 3, darken(sand, 0.22), {
      opacity: 0.6,
    }),
  ).join('');
  return (
    hills +
    rect(0, 628, WIDTH, 280, sand) +
    pebbles +
    filledPath(outline, '#52b44a', { opacity: 0.17 }) +
    strokedPath(outline, '#ffffff', 5, { 'stroke-dasharray': '20 14' }) +
    posts
  );
}

/**
 * Brings its own lawn, pool and palms, because drawExterior adds a street and palms only for the
 * other buildings. The paving, the water and its reflections are nested shapes, painted from the
 * largest to the smallest. The palms stand at fixed positions near the edges.
 */
function retreat(random: Random, light: Light) {
  const wall = mixColors(random.pick(walls), light.shade, 0.2);
  const accent = random.pick(accents);
  const top = GROUND - 210;
  return (
    rect(150, top, 620, 210, wall) +
    rect(120, top - 22, 680, 26, accent) +
    [190, 340, 490, 640].map((x) => drawWindow(random, light, x, top + 44, 100, 130)).join('') +
    rect(830, top + 40, 10, 170, accent) +
    rect(1060, top + 40, 10, 170, accent) +
    rect(800, top + 28, 300, 18, lighten(accent, 0.15)) +
    rect(860, GROUND - 46, 180, 30, '#f2efe8', { rx: 12 }) +
    rect(0, GROUND, WIDTH, 220, '#86b36b') +
    filledPath(`M230 742H980L1090 872H90Z`, '#f1ece1') +
    filledPath(`M262 754H950L1040 858H146Z`, '#45b3cf') +
    filledPath(`M300 772H700L720 790H286ZM420 816H890L906 834H404Z`, '#ffffff', { opacity: 0.28 }) +
    drawPalm(random, -14, GROUND + 16, 330) +
    drawPalm(random, 1204, GROUND + 6, 290)
  );
}

export type Exterior = 'villa' | 'tower' | 'shop' | 'land' | 'retreat';
/**
 * The keys must match the names in Exterior, since drawExterior looks the function up by kind. A
 * new kind also needs a decision in hasStreet.
 */
const buildings = { villa, tower, shop, land, retreat };

export function drawExterior(random: Random, kind: Exterior) {
  const light = random.pick(lights);
  const sunX = random.between(140, 1060);
  const hasStreet = kind === 'villa' || kind === 'tower' || kind === 'shop';
  const street =
    rect(0, GROUND, WIDTH, 40, '#cfc8bc') +
    rect(0, GROUND + 36, WIDTH, 8, '#a39c90') +
    rect(0, GROUND + 44, WIDTH, 180, '#5c626b') +
    Array.from({ length: 7 }, (_, index) =>
      rect(index * 190 + 30, GROUND + 118, 100, 8, '#e9e2cf', { opacity: 0.3 }),
    ).join('');
  // The palms are painted last, in front of the building, but drawn from the random source here,
  // before the clouds, the skyline and the building. Moving this line into the expression below
  // would change the whole picture.
  const trees = hasStreet ? drawPalmAtEdge(random, 'left') + drawPalmAtEdge(random, 'right') : '';
  return createSvg(
    gradient('sky', ...light.sky),
    rect(0, 0, WIDTH, HEIGHT, 'url(#sky)') +
      circle(sunX, 200, 120, light.sun, { opacity: 0.7, filter: 'url(#glow)' }) +
      circle(sunX, 200, 40, light.sun, { opacity: 0.9 }) +
      group(
        [0, 1, 2]
          .map((index) =>
            ellipse(random.between(100, 1100), 90 + index * 70, random.between(90, 190), 16, '#ffffff'),
          )
          .join(''),
        { opacity: 0.35, filter: 'url(#soft)' },
      ) +
      (kind === 'land' ? '' : drawSkyline(random, light)) +
      (hasStreet ? street : '') +
      buildings[kind](random, light) +
      trees,
  );
}
