import {
  clearFilters,
  defaultState,
  filterReducer,
  resetPriceFilters,
  updateCity,
  updateFrom,
  updateGeoCode,
  updateKeyword,
  updateLocationString,
  updateRegion,
  updateSort,
} from './filter';

type Action = Parameters<typeof filterReducer>[1];
const after = (actions: Action[], state = defaultState) => actions.reduce(filterReducer, state);

const region = { latitude: 24, longitude: 46, latitudeDelta: 0.3, longitudeDelta: 0.5 };
const riyadh = { city_id: 21, name: 'الرياض', name_en: 'Riyadh' };
const place = {
  city_id: 21,
  city: 'الرياض',
  city_en: 'Riyadh',
  city_has_directions: false,
  direction_id: 4,
  direction: 'شمال',
  direction_en: 'North',
  district_id: 0,
  district: '',
  district_en: '',
};

describe('paging', () => {
  const onSecondPage = after([
    updateRegion({ region }),
    updateKeyword({ keyword: 'pool' }),
    updateFrom({ from: 50 }),
  ]);

  it.each<[string, Action, number]>([
    ['another keyword', updateKeyword({ keyword: 'garden' }), 0],
    ['the same keyword', updateKeyword({ keyword: 'pool' }), 50],
    ['another area', updateRegion({ region: { ...region, latitude: 25 } }), 0],
    ['the same area', updateRegion({ region: { ...region } }), 50],
    ['another order', updateSort({ sort: { value: 1, query: { price: 'asc' } } }), 0],
    ['no price to clear', resetPriceFilters(), 50],
    ['another city', updateCity(riyadh), 0],
  ])('returns to the first page only if the search changed: %s', (_, action, from) => {
    expect(filterReducer(onSecondPage, action).from).toBe(from);
  });
});

it('keeps the last valid region and clears the polygon if a region is invalid', () => {
  const state = after([
    updateRegion({ region }),
    updateRegion({ region: { ...region, latitudeDelta: Number.NaN } }),
  ]);
  expect(state.region).toEqual(region);
  const missing = after([updateRegion({ region: undefined })], state);
  expect(missing).toMatchObject({ region, polygon: null });
});

it('sets a place from reverse geocoding without moving the map', () => {
  const chosen = after([updateCity(riyadh), updateGeoCode({ geoCode: place, stcCoverage: null })]);
  expect(chosen.placeChoice).toBe(after([updateCity(riyadh)]).placeChoice);
  // The new city has no directions, so the direction of the previous city is reset.
  expect(chosen.direction).toEqual(defaultState.direction);
  expect(chosen.district).toBe(defaultState.district);
  // The heading of the statistics shows the found district, but the chosen city stays.
  const geoCode = { ...place, district_id: 6, district: 'العليا' };
  const inDistrict = after([updateCity(riyadh), updateGeoCode({ geoCode, keepsPlace: true })]);
  expect(inDistrict).toMatchObject({ district: 'العليا', city: riyadh });
});

it('clearing the filters keeps the region but removes the name of the searched place', () => {
  const stateAfterSearch = after([
    updateCity(riyadh),
    updateRegion({ region }),
    updateLocationString({ location: 'Olaya' }),
  ]);
  expect(after([clearFilters()], stateAfterSearch)).toEqual({ ...stateAfterSearch, location: '' });
});
