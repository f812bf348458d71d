import { findPlace } from './findPlace';

const page = { top: 0, bottom: 640 };
const bar = { top: 580, bottom: 640 };

test.each([
  ['a bar that lies lower', [bar], 80],
  ['a floating bar over another', [bar, { top: 500, bottom: 570 }], 148],
  [
    'a button in its usual place, with room under it',
    [
      { top: 520, bottom: 565 },
      { top: 470, bottom: 512 },
    ],
    8,
  ],
  [
    'buttons below the part of the page that is in sight',
    [bar, { top: 500, bottom: 570 }, { top: 2000, bottom: 2045 }],
    148,
  ],
  ['a button of a page that is covered', [{ top: 0, bottom: 0 }], 80],
  [
    'nothing but buttons',
    Array.from({ length: 13 }, (_, row) => ({ top: row * 50, bottom: row * 50 + 45 })),
    80,
  ],
])('a toast beside %s', (_, obstacles, above) => expect(findPlace(40, page, obstacles)).toBe(above));

test.each([
  ['a drawer, whatever the page below holds', 400, 248],
  ['a drawer that fills the page', 40, 80],
])('a toast beside %s', (_, top, above) =>
  expect(findPlace(40, page, [bar, { top: 350, bottom: 395 }], { top, bottom: 640 })).toBe(above),
);
