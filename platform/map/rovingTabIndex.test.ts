import { findNeighborIndex } from './rovingTabIndex';

const arrows = ['ArrowLeft', 'ArrowRight', 'ArrowUp', 'ArrowDown'] as const;

test('arrow keys lead to the nearest marker in their direction, and to all markers at the same place', () => {
  const points = [
    { x: 100, y: 100 },
    { x: 130, y: 110 },
    { x: 300, y: 100 },
    { x: 100, y: 100 },
    { x: 110, y: 400 },
    { x: 100, y: 100 },
  ];
  expect(arrows.map((arrow) => findNeighborIndex(1, arrow, points))).toEqual([0, 2, 1, 4]);

  const reached = new Set([4]);
  for (const fromIndex of reached)
    for (const arrow of arrows) reached.add(findNeighborIndex(fromIndex, arrow, points));
  expect(reached.size).toBe(points.length);
});
