import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GeoCode, StcCoverage } from '@/app/api/geocode';
import { appConfig, type MapRegion } from '@/app/core/config';
import { calculatePolygon, isValidRegion } from '@/app/core/helpers';
import { createRecordParser, type Parser } from '@/app/core/parsers';
import { defineStorageKey, setInStorage } from '@/app/core/storage';
import type { AppDispatch } from '@/app/core/store';
import {
  CATEGORY_ALL_DAILY_RENT,
  CATEGORY_ALL_FOR_RENT,
  type City,
  type Direction,
  isValidSearchValue,
  type ListingSource,
  type LocationInput,
} from '@/app/domain';

export type MapMode = 'for_rent' | 'for_sale' | 'daily_rent' | 'projects' | 'user_searches';
type Bound = number | null;
export type FilterValue = number | string | boolean | null | undefined | [Bound, Bound];
export type Filters = Record<string, FilterValue>;

const parseCategory: Parser<number> = (value) =>
  Number.isInteger(value) && Number(value) >= CATEGORY_ALL_DAILY_RENT ? Number(value) : undefined;

const parseFilters: Parser<Filters> = (value) => {
  const filters = Object.entries(createRecordParser((filter) => filter as FilterValue)(value) ?? {});
  return Object.fromEntries(filters.filter(([key, filter]) => isValidSearchValue(key, filter)));
};

export const categoryKey = defineStorageKey('last_category', parseCategory, CATEGORY_ALL_FOR_RENT);
export const filtersKey = defineStorageKey<Filters | null>('last_filters', parseFilters, null);

export interface DistrictInfo {
  district_id: number;
  name: string;
  name_en: string;
  bounds?: { northEast: LocationInput; southWest: LocationInput };
}

export interface SearchSort {
  value: number | null;
  query?: { refresh: 'desc' } | { price: 'asc' } | { distance: 'asc' };
  label?: string;
}

export interface DailyRentFilter {
  availability: number;
  bookingCheckInTimestamp?: number;
  bookingCheckOutTimestamp?: number;
  price?: [Bound, Bound];
}

export interface FilterState {
  category: number;
  city: Partial<City> & Pick<City, 'city_id' | 'name' | 'name_en'>;
  direction: Partial<Direction> & Pick<Direction, 'direction_id' | 'name' | 'name_en'>;
  districtInfo: DistrictInfo;
  district: string;
  geoCode: GeoCode | null;
  from: number;
  listingDays: number;
  listingTypes: ListingSource | null;
  isPhotoOnly: boolean;
  allowThirdParty: boolean;
  region: MapRegion | null;
  polygon: LocationInput[] | null;
  filters: Filters;
  location: string;
  keyword: string;
  sort: SearchSort;
  stcData: StcCoverage;
  bookableProjectsFilter: { developer_id?: number };
  mapMode: MapMode;
  userSearchesMode: 'map' | 'list';
  published: boolean;
  /**
   * Increases whenever the user chooses a place by name. When the map moves to this place, `followedChoice`
   * is set to the same number. While the two numbers differ, the map still shows the old place, so the app
   * doesn't search. Places found by reverse geocoding don't increase the number, because the map must not
   * move to them.
   */
  placeChoice: number;
  followedChoice: number;
  dailyRentFilter?: DailyRentFilter;
}

declare global {
  interface RootState {
    filter: FilterState;
  }
}

export const defaultState: FilterState = {
  category: CATEGORY_ALL_FOR_RENT,
  city: { city_id: 0, name: 'اختر المدينة', name_en: 'Select A City' },
  direction: { direction_id: 0, name: 'كل الجهات', name_en: 'All Directions' },
  districtInfo: { district_id: 0, name: 'الكل', name_en: 'All Districts' },
  district: 'ترفيك',
  geoCode: null,
  from: 0,
  listingDays: -1,
  listingTypes: null,
  isPhotoOnly: false,
  allowThirdParty: true,
  region: null,
  polygon: null,
  filters: {},
  location: '',
  keyword: '',
  sort: { value: null },
  stcData: { fiber: false, fifth_generation: false, fourth_generation: false },
  bookableProjectsFilter: { developer_id: 0 },
  // Set to `undefined` explicitly: otherwise, restoring a saved search without this filter would keep the
  // current filter.
  dailyRentFilter: undefined,
  mapMode: 'for_rent',
  userSearchesMode: 'map',
  published: true,
  placeChoice: 0,
  followedChoice: 0,
};

// Returns everything that determines the search results, as text. When the text changes, the results start
// again at the first page.
export const serializeSearchCriteria = (state: FilterState) =>
  JSON.stringify([
    state.polygon,
    state.filters,
    state.sort.query,
    state.listingDays,
    state.listingTypes,
    state.keyword,
    state.category,
    state.dailyRentFilter,
    state.published,
    state.city.city_id,
    state.direction.direction_id,
    state.districtInfo.district_id,
  ]);

export const getCityFromGeoCode = (geoCode: GeoCode): FilterState['city'] => ({
  city_id: geoCode.city_id,
  name: geoCode.city,
  name_en: geoCode.city_en,
  directions: geoCode.city_has_directions,
});

const PRICE_KEYS = ['price', 'price_12_payments', 'price_2_payments', 'price_4_payments'];

const slice = createSlice({
  name: 'filter',
  initialState: defaultState,
  reducers: {
    clearFilters: (state) => {
      const { mapMode, region, polygon, direction, city, districtInfo, district, geoCode, stcData } = state;
      const { placeChoice, followedChoice } = state;
      const place = { region, polygon, direction, city, districtInfo, district, geoCode, stcData };
      return { ...defaultState, ...place, mapMode, placeChoice, followedChoice };
    },
    searchReset: ({ region, polygon, placeChoice, followedChoice }) => ({
      ...defaultState,
      region,
      polygon,
      placeChoice,
      followedChoice,
    }),
    searchRestored: (state, { payload }: PayloadAction<Partial<FilterState>>) => ({ ...state, ...payload }),
    updateSort: (state, { payload }: PayloadAction<{ sort: SearchSort }>) => {
      state.sort = payload.sort;
    },
    // Sets the region of the map. Also clears `location`, the name of a searched place, because the map may
    // now show another place. Set `keepsLocation` to keep the name, for example when the app moves the map to
    // the searched place.
    updateRegion: (
      state,
      { payload }: PayloadAction<{ region: MapRegion | null | undefined; keepsLocation?: boolean }>,
    ) => {
      const { region, keepsLocation } = payload;
      if (!keepsLocation) state.location = '';
      if (isValidRegion(region)) state.region = region;
      // While `polygon` is null, searches wait for a valid region.
      state.polygon = isValidRegion(region) ? calculatePolygon(region) : null;
    },
    categoryChanged: (state, { payload }: PayloadAction<{ category: number }>) => {
      state.category = payload.category;
      state.filters = {};
    },
    // Sets the place found by reverse geocoding. If `keepsPlace` is true, keeps the city, the direction (a
    // part of the city, such as the north), and the district that the user has chosen.
    updateGeoCode: (
      state,
      {
        payload,
      }: PayloadAction<{ geoCode: GeoCode; stcCoverage?: StcCoverage | null; keepsPlace?: boolean }>,
    ) => {
      const { geoCode, stcCoverage, keepsPlace } = payload;
      state.geoCode = geoCode;
      if (stcCoverage) state.stcData = stcCoverage;
      // The area statistics always describe the geocoded place, and `district` is their title. So update
      // `district` even if the user has chosen a different district as a filter.
      if (geoCode.district_id) state.district = geoCode.district;
      if (keepsPlace) return;
      state.city = getCityFromGeoCode(geoCode);
      state.direction = geoCode.city_has_directions
        ? { direction_id: geoCode.direction_id, name: geoCode.direction, name_en: geoCode.direction_en }
        : defaultState.direction;
      state.districtInfo = {
        district_id: geoCode.district_id,
        name: geoCode.district,
        name_en: geoCode.district_en,
      };
    },
    updateCity: (state, { payload }: PayloadAction<FilterState['city']>) => {
      const { direction, districtInfo, district, geoCode } = defaultState;
      const placeChoice = state.placeChoice + 1;
      return {
        ...state,
        city: payload,
        direction,
        districtInfo,
        district,
        geoCode,
        placeChoice,
        location: '',
      };
    },
    updateDirection: (state, { payload }: PayloadAction<FilterState['direction']>) => {
      state.direction = payload;
      state.districtInfo = defaultState.districtInfo;
      state.placeChoice += 1;
    },
    updateDistrict: (state, { payload }: PayloadAction<DistrictInfo | null | undefined>) => {
      state.districtInfo = payload?.name ? payload : defaultState.districtInfo;
      state.district = payload?.name || defaultState.district;
      state.placeChoice += 1;
    },
    placeFollowed: (state) => {
      state.followedChoice = state.placeChoice;
    },
    updateFrom: (state, { payload }: PayloadAction<{ from: number }>) => {
      state.from = payload.from;
    },
    updateFilters: (state, { payload }: PayloadAction<{ filters: Filters }>) => {
      state.filters = state.category === 0 ? {} : payload.filters;
    },
    filterChanged: (state, { payload }: PayloadAction<{ key: string; value?: FilterValue }>) => {
      state.filters[payload.key] = payload.value;
    },
    resetPriceFilters: (state) => {
      for (const key of PRICE_KEYS) delete state.filters[key];
    },
    updateListingDays: (state, { payload }: PayloadAction<Pick<FilterState, 'listingDays'>>) => {
      state.listingDays = payload.listingDays;
    },
    updateListingTypes: (state, { payload }: PayloadAction<Pick<FilterState, 'listingTypes'>>) => {
      state.listingTypes = payload.listingTypes;
    },
    updateIsPhotoOnly: (state, { payload }: PayloadAction<Pick<FilterState, 'isPhotoOnly'>>) => {
      state.isPhotoOnly = payload.isPhotoOnly;
    },
    updateAllowThirdParty: (state, { payload }: PayloadAction<Pick<FilterState, 'allowThirdParty'>>) => {
      state.allowThirdParty = payload.allowThirdParty;
    },
    updateLocationString: (state, { payload }: PayloadAction<Pick<FilterState, 'location'>>) => {
      state.location = payload.location;
    },
    updateKeyword: (state, { payload }: PayloadAction<Pick<FilterState, 'keyword'>>) => {
      state.keyword = payload.keyword;
    },
    updateSingleDailyRentFilter: (
      state,
      {
        payload,
      }: PayloadAction<{ key: keyof DailyRentFilter; value: DailyRentFilter[keyof DailyRentFilter] }>,
    ) => {
      state.dailyRentFilter = { availability: 1, ...state.dailyRentFilter, [payload.key]: payload.value };
    },
    resetDailyRentFilter: (state) => {
      state.dailyRentFilter = { availability: 1 };
    },
    removeBookableProjectsFilter: (state) => {
      state.bookableProjectsFilter = {};
    },
    setMapMode: (state, { payload }: PayloadAction<MapMode>) => {
      state.mapMode = payload;
    },
    setUserSearchesMode: (state, { payload }: PayloadAction<FilterState['userSearchesMode']>) => {
      state.userSearchesMode = payload;
    },
    setPublished: (state, { payload }: PayloadAction<boolean>) => {
      state.published = payload;
    },
  },
});

/** Returns the name of the searched district in the user's language. */
export function districtName({ filter: { district, districtInfo, geoCode } }: RootState) {
  if (appConfig.lang === 'ar') return district;
  if (geoCode?.district === district) return geoCode.district_en || district;
  return (districtInfo.name === district && districtInfo.name_en) || district;
}

/** Like the slice's reducer, but returns to the first page of results when the search criteria change. */
export const filterReducer: typeof slice.reducer = (before, action) => {
  const after = slice.reducer(before, action);
  if (!before || after === before || after.from === 0 || after.from !== before.from) return after;
  return serializeSearchCriteria(after) === serializeSearchCriteria(before) ? after : { ...after, from: 0 };
};

export const {
  clearFilters,
  searchRestored,
  updateSort,
  updateRegion,
  updateGeoCode,
  updateCity,
  updateDirection,
  updateDistrict,
  placeFollowed,
  updateFrom,
  updateFilters,
  resetPriceFilters,
  updateListingDays,
  updateListingTypes,
  updateIsPhotoOnly,
  updateAllowThirdParty,
  updateLocationString,
  updateKeyword,
  updateSingleDailyRentFilter,
  resetDailyRentFilter,
  removeBookableProjectsFilter,
  setMapMode,
  setUserSearchesMode,
  setPublished,
} = slice.actions;

export function updateCategory({ category = 0 }: { category?: number }) {
  return (dispatch: AppDispatch) => {
    dispatch(slice.actions.categoryChanged({ category }));
    setInStorage(categoryKey, category);
    setInStorage(filtersKey, null);
  };
}

export function updateSingleFilter(change: { key: string; value?: FilterValue }) {
  return (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(slice.actions.filterChanged(change));
    setInStorage(filtersKey, getState().filter.filters);
  };
}

export function resetDefaultSearch() {
  return (dispatch: AppDispatch) => {
    dispatch(slice.actions.searchReset());
    setInStorage(filtersKey, null);
  };
}
