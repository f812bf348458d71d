import { shapeArabic } from './arabic';
import {
  boundsOf,
  cameraFor,
  circlePoints,
  flatProjection,
  isSameRegion,
  noPadding,
  regionOf,
} from './region';

const size = { width: 390, height: 844 };
const riyadh = { latitude: 24.7646, longitude: 46.7084 };

test.each([
  [
    'a wide region fits by its width',
    { ...riyadh, latitudeDelta: 0.1, longitudeDelta: 0.3 },
    'longitudeDelta',
  ],
  ['a tall region fits by its height', { ...riyadh, latitudeDelta: 6, longitudeDelta: 0.3 }, 'latitudeDelta'],
] as const)('%s and comes back whole', (_, region, tight) => {
  const shown = regionOf(cameraFor(region, size), size);
  expect(shown[tight]).toBeCloseTo(region[tight], 9);
  expect(shown.latitudeDelta).toBeGreaterThanOrEqual(region.latitudeDelta - 1e-9);
  expect(shown.longitudeDelta).toBeGreaterThanOrEqual(region.longitudeDelta - 1e-9);
  expect(isSameRegion(shown, regionOf(cameraFor(shown, size), size))).toBe(true);
});

test('levels are those of map services: the whole earth is 256 wide at 0', () => {
  const world = regionOf({ center: { latitude: 0, longitude: 0 }, zoom: -1 }, { width: 256, height: 256 });
  expect(world.longitudeDelta).toBe(360);
  expect(world.zoom).toBe(0);
});

test('markers that wait for the map stand where the region says', () => {
  const padding = { ...noPadding, top: 100, bottom: 40 };
  const free = { width: 390, height: 704 };
  const camera = cameraFor({ ...riyadh, latitudeDelta: 0.1, longitudeDelta: 0.3 }, free);
  const project = flatProjection(camera, size, padding);
  expect(project([riyadh.longitude, riyadh.latitude])).toEqual({
    x: expect.closeTo(195, 5),
    y: expect.closeTo(452, 5),
  });
  expect(project([riyadh.longitude + 0.15, riyadh.latitude]).x).toBeCloseTo(390, 5);
  expect(project([riyadh.longitude, riyadh.latitude + 0.05]).y).toBeLessThan(452);
});

test('a region is the same after rounding, and another one after a small move', () => {
  const region = { ...riyadh, latitudeDelta: 0.1, longitudeDelta: 0.1 };
  expect(isSameRegion(region, { ...region, latitude: 24.76461, latitudeDelta: 0.1001 })).toBe(true);
  expect(isSameRegion(region, { ...region, latitude: 24.7666 })).toBe(false);
  expect(isSameRegion(region, null)).toBe(false);
});

test('a circle of 1000 metres reaches 1000 metres in every direction', () => {
  const [west = 0, south = 0, east = 0, north = 0] = boundsOf(circlePoints(riyadh, 1000)) ?? [];
  expect((north - south) * 111_195).toBeCloseTo(2000, -1);
  expect((east - west) * 111_195 * Math.cos((riyadh.latitude * Math.PI) / 180)).toBeCloseTo(2000, -1);
});

test.each([
  ['الرياض', '\ufebd\ufe8e\ufef3\ufeae\ufedf\ufe8d'],
  ['الإسلام', '\ufee1\ufefc\ufeb3\ufef9\ufe8d'],
  ['حي 12', '12 \ufef2\ufea3'],
  ['Riyadh', 'Riyadh'],
])('%s is written with joined letters from left to right', (text, shaped) => {
  expect(shapeArabic(text)).toBe(shaped);
});
