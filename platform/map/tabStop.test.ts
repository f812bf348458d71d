import { nextTo } from './tabStop';

const arrows = ['ArrowLeft', 'ArrowRight', 'ArrowUp', 'ArrowDown'] as const;

test('arrows lead to the nearest marker on their side, and to each of those that share a place', () => {
  const spots = [
    { x: 100, y: 100 },
    { x: 130, y: 110 },
    { x: 300, y: 100 },
    { x: 100, y: 100 },
    { x: 110, y: 400 },
    { x: 100, y: 100 },
  ];
  expect(arrows.map((arrow) => nextTo(1, arrow, spots))).toEqual([0, 2, 1, 4]);

  const reached = new Set([4]);
  for (const from of reached) for (const arrow of arrows) reached.add(nextTo(from, arrow, spots));
  expect(reached.size).toBe(spots.length);
});
