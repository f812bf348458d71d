import { formatPolygonArea, getPolygonSides, linesFromPoints } from './measures';

const corners = [
  { latitude: 24.7, longitude: 46.7 },
  { latitude: 24.701, longitude: 46.7 },
  { latitude: 24.701, longitude: 46.701 },
  { latitude: 24.7, longitude: 46.701 },
];

test('measures every side, including the closing side, and the enclosed area', () => {
  expect(getPolygonSides(corners).map(({ distance }) => distance)).toEqual([111, 101, 111, 101]);
  expect(getPolygonSides(corners)[1]?.center.latitude).toBeCloseTo(24.701, 5);
  const area = formatPolygonArea(corners);
  expect(area).toMatch(/^11,\d{3}\.\d{2}$/);
  expect(Math.abs(Number(area.replace(',', '')) / 11200 - 1)).toBeLessThan(0.01);
});

test.each([
  [0, 0],
  [1, 0],
  [2, 2],
  [3, 3],
  [4, 4],
])('%d points are joined by %d lines', (points, lines) => {
  expect(linesFromPoints(corners.slice(0, points))).toHaveLength(lines);
});
