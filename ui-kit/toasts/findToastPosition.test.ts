import { findToastPosition } from './findToastPosition';

const page = { top: 0, bottom: 640 };
const bar = { top: 580, bottom: 640 };

test.each([
  ['a bar below the toast', [bar], 80],
  ['a floating bar above another bar', [bar, { top: 500, bottom: 570 }], 148],
  [
    'a button at the default position and room below',
    [
      { top: 520, bottom: 565 },
      { top: 470, bottom: 512 },
    ],
    8,
  ],
  [
    'buttons below the visible part of the screen',
    [bar, { top: 500, bottom: 570 }, { top: 2000, bottom: 2045 }],
    148,
  ],
  ['a button of a covered screen', [{ top: 0, bottom: 0 }], 80],
  [
    'buttons everywhere',
    Array.from({ length: 13 }, (_, row) => ({ top: row * 50, bottom: row * 50 + 45 })),
    80,
  ],
])('a toast finds a position on a screen with %s', (_, obstacles, above) =>
  expect(findToastPosition(40, page, obstacles)).toBe(above),
);

test.each([
  ['a drawer above other buttons', 400, 248],
  ['a drawer that fills the screen', 40, 80],
])('a toast finds a position on a screen with %s', (_, top, above) =>
  expect(findToastPosition(40, page, [bar, { top: 350, bottom: 395 }], { top, bottom: 640 })).toBe(above),
);
