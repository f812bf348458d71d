import {
  createFlatProjection,
  getBounds,
  getCameraForRegion,
  getCirclePoints,
  getVisibleRegion,
  isSameRegion,
  noPadding,
} from './region';

const size = { width: 390, height: 844 };
const riyadh = { latitude: 24.7646, longitude: 46.7084 };

test.each([
  [
    'fits a wide region by its width',
    { ...riyadh, latitudeDelta: 0.1, longitudeDelta: 0.3 },
    'longitudeDelta',
  ],
  ['fits a tall region by its height', { ...riyadh, latitudeDelta: 6, longitudeDelta: 0.3 }, 'latitudeDelta'],
] as const)('%s and shows all of it', (_, region, limitingDelta) => {
  const shown = getVisibleRegion(getCameraForRegion(region, size), size);
  expect(shown[limitingDelta]).toBeCloseTo(region[limitingDelta], 9);
  expect(shown.latitudeDelta).toBeGreaterThanOrEqual(region.latitudeDelta - 1e-9);
  expect(shown.longitudeDelta).toBeGreaterThanOrEqual(region.longitudeDelta - 1e-9);
  expect(isSameRegion(shown, getVisibleRegion(getCameraForRegion(shown, size), size))).toBe(true);
});

test('uses the zoom levels of map services: the earth is 256 wide at level 0', () => {
  const world = getVisibleRegion(
    { center: { latitude: 0, longitude: 0 }, zoom: -1 },
    { width: 256, height: 256 },
  );
  expect(world.longitudeDelta).toBe(360);
  expect(world.zoom).toBe(0);
});

test('places markers in the region inside the padding before the map has loaded', () => {
  const padding = { ...noPadding, top: 100, bottom: 40 };
  const uncoveredSize = { width: 390, height: 704 };
  const camera = getCameraForRegion({ ...riyadh, latitudeDelta: 0.1, longitudeDelta: 0.3 }, uncoveredSize);
  const project = createFlatProjection(camera, size, padding);
  expect(project([riyadh.longitude, riyadh.latitude])).toEqual({
    x: expect.closeTo(195, 5),
    y: expect.closeTo(452, 5),
  });
  expect(project([riyadh.longitude + 0.15, riyadh.latitude]).x).toBeCloseTo(390, 5);
  expect(project([riyadh.longitude, riyadh.latitude + 0.05]).y).toBeLessThan(452);
});

test('treats a rounded region as the same, and a slightly moved region as different', () => {
  const region = { ...riyadh, latitudeDelta: 0.1, longitudeDelta: 0.1 };
  expect(isSameRegion(region, { ...region, latitude: 24.76461, latitudeDelta: 0.1001 })).toBe(true);
  expect(isSameRegion(region, { ...region, latitude: 24.7666 })).toBe(false);
  expect(isSameRegion(region, null)).toBe(false);
});

test('a circle with a radius of 1000 meters extends 1000 meters in every direction', () => {
  const [west = 0, south = 0, east = 0, north = 0] = getBounds(getCirclePoints(riyadh, 1000)) ?? [];
  expect((north - south) * 111_195).toBeCloseTo(2000, -1);
  expect((east - west) * 111_195 * Math.cos((riyadh.latitude * Math.PI) / 180)).toBeCloseTo(2000, -1);
});
