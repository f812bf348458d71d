import { screen } from '@testing-library/react-native';
import { fetchGeoCode, type GeoCode } from '@/app/api/geocode';
import { createRegionAround } from '@/app/core/helpers';
import { emptyNewListing, getCurrentDraftAccessor, updateNewListingRegion } from '@/app/state';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import '@/testing/server';
import { type ListingLocationPicker, useListingLocationPicker } from './useListingLocationPicker';

jest.mock('@/app/api/geocode', () => ({ fetchGeoCode: jest.fn() }));

const getRegion = (lat: number, lng: number, span = 0.01) => createRegionAround({ lat, lng }, span);
const riyadh = getRegion(24.7, 46.7);
const jeddah = getRegion(21.55, 39.17);
const initialRegion = getRegion(25, 46);

let locationPicker: ListingLocationPicker;
function Probe() {
  locationPicker = useListingLocationPicker();
  return null;
}

// Functions that answer the pending geocoding requests with a city, by latitude.
let respondByLatitude: Record<string, (city: string) => void>;
beforeEach(async () => {
  respondByLatitude = {};
  jest.mocked(fetchGeoCode).mockImplementation(
    (latitude) =>
      new Promise((resolve) => {
        respondByLatitude[String(latitude)] = (city) =>
          resolve({ geoCode: city ? ({ city } as GeoCode) : null, stcCoverage: null });
      }),
  );
  await renderWithProviders(<Probe />);
  getCurrentDraftAccessor('request').change(updateNewListingRegion({ region: initialRegion }));
});

const respondWithCity = (region: typeof riyadh, city: string) =>
  respondByLatitude[String(region.latitude)]?.(city);
const waitForUpdates = () => new Promise(setImmediate);
const readDraft = () => getCurrentDraftAccessor('request').read();

test('stores the place where the map stopped, and ignores late responses for earlier places', async () => {
  locationPicker.onMapStop(jeddah);
  locationPicker.onMapStop(riyadh);
  respondWithCity(riyadh, 'الرياض');
  await waitForUpdates();
  respondWithCity(jeddah, 'جدة');
  await waitForUpdates();
  expect(readDraft()).toMatchObject({
    region: riyadh,
    location: { lat: 24.7, lng: 46.7 },
    address: 'الرياض',
  });
});

test('keeps a confirmed place, and ignores late responses for other places', async () => {
  const confirmedPlace = { region: riyadh, names: { fullName: 'الرياض' } } as Parameters<
    ListingLocationPicker['savePlace']
  >[0];
  locationPicker.savePlace(confirmedPlace);
  locationPicker.onMapStop(jeddah);
  locationPicker.savePlace(confirmedPlace);
  respondWithCity(jeddah, 'جدة');
  await waitForUpdates();
  expect(readDraft()).toMatchObject({ region: riyadh, address: 'الرياض' });
});

test('does not store a place in a draft that was cleared during the request', async () => {
  locationPicker.onMapStop(riyadh);
  getCurrentDraftAccessor('request').change(emptyNewListing());
  respondWithCity(riyadh, 'الرياض');
  await waitForUpdates();
  expect(readDraft().location).toBeNull();
});

test('checks the place under the pin, even if the map moves during the request', async () => {
  locationPicker.onMapMove(jeddah);
  const result = locationPicker.validatePlace();
  locationPicker.onMapMove(riyadh);
  respondWithCity(jeddah, 'جدة');
  await waitForUpdates();
  respondWithCity(riyadh, 'الرياض');
  expect(await result).toMatchObject({ region: riyadh, names: { city: 'الرياض' } });
});

test.each([
  ['select_location_inside_saudi', getRegion(20, 37)],
  ['select_location_inside_saudi', getRegion(21.5, 38.9)],
  ['ad_location_unknown', getRegion(20, 50)],
  ['ad_location_zoom', getRegion(24.7, 46.7, 0.018)],
  ['ad_location_zoom', { ...riyadh, zoom: 14 }],
] as const)('shows the error %s for the region %j', async (error, region) => {
  locationPicker.onMapMove(region);
  const result = locationPicker.validatePlace();
  respondWithCity(region, error === 'ad_location_zoom' ? 'الرياض' : '');
  expect(await result).toBeUndefined();
  expect(await screen.findByText(strings(error))).toBeTruthy();
  expect(readDraft().location).toBeNull();
});
