import { screen } from '@testing-library/react-native';
import { fetchGeoCode, type GeoCode } from '@/app/api/geocode';
import { regionAround } from '@/app/core/helpers';
import { draftOf, emptyNewListing, updateNewListingRegion } from '@/app/state';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import '@/testing/server';
import { type Pin, usePin } from './usePin';

jest.mock('@/app/api/geocode', () => ({ fetchGeoCode: jest.fn() }));

const at = (lat: number, lng: number, span = 0.01) => regionAround({ lat, lng }, span);
const riyadh = at(24.7, 46.7);
const jeddah = at(21.55, 39.17);
const open = at(25, 46);

let pin: Pin;
function Probe() {
  pin = usePin();
  return null;
}

// Each look-up waits until its place is named.
let answers: Record<string, (city: string) => void>;
beforeEach(async () => {
  answers = {};
  jest.mocked(fetchGeoCode).mockImplementation(
    (latitude) =>
      new Promise((resolve) => {
        answers[String(latitude)] = (city) =>
          resolve({ geoCode: city ? ({ city } as GeoCode) : null, stcCoverage: null });
      }),
  );
  await draw(<Probe />);
  draftOf('request').change(updateNewListingRegion({ region: open }));
});

const name = (region: typeof riyadh, city: string) => answers[String(region.latitude)]?.(city);
const rest = () => new Promise(setImmediate);
const draft = () => draftOf('request').read();

test('the draft takes the place where the map rests, whatever comes late for an earlier one', async () => {
  pin.settle(jeddah);
  pin.settle(riyadh);
  name(riyadh, 'الرياض');
  await rest();
  name(jeddah, 'جدة');
  await rest();
  expect(draft()).toMatchObject({ region: riyadh, location: { lat: 24.7, lng: 46.7 }, address: 'الرياض' });
});

test('a place that was agreed to stays, whatever comes late for another one', async () => {
  const agreed = { region: riyadh, names: { whole: 'الرياض' } } as Parameters<Pin['keep']>[0];
  pin.keep(agreed);
  pin.settle(jeddah);
  pin.keep(agreed);
  name(jeddah, 'جدة');
  await rest();
  expect(draft()).toMatchObject({ region: riyadh, address: 'الرياض' });
});

test('a place that comes late does not enter an emptied draft', async () => {
  pin.settle(riyadh);
  draftOf('request').change(emptyNewListing());
  name(riyadh, 'الرياض');
  await rest();
  expect(draft().location).toBeNull();
});

test('the place below the pin is judged, also when the map moves on meanwhile', async () => {
  pin.follow(jeddah);
  const judged = pin.judge();
  pin.follow(riyadh);
  name(jeddah, 'جدة');
  await rest();
  name(riyadh, 'الرياض');
  expect(await judged).toMatchObject({ region: riyadh, names: { city: 'الرياض' } });
});

test.each([
  ['select_location_inside_saudi', at(20, 37)],
  ['select_location_inside_saudi', at(21.5, 38.9)],
  ['ad_location_unknown', at(20, 50)],
  ['ad_location_zoom', at(24.7, 46.7, 0.018)],
  ['ad_location_zoom', { ...riyadh, zoom: 14 }],
] as const)('refused with %s: %j', async (fault, region) => {
  pin.follow(region);
  const judged = pin.judge();
  name(region, fault === 'ad_location_zoom' ? 'الرياض' : '');
  expect(await judged).toBeUndefined();
  expect(await screen.findByText(strings(fault))).toBeTruthy();
  expect(draft().location).toBeNull();
});
