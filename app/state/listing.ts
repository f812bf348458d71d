import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ProjectWithListings, RealEstatesProject } from '@/app/api/projects';
import type { UserSearch } from '@/app/api/requests';
import { createListParser, createRecordParser, parseNumber } from '@/app/core/parsers';
import { queryClient } from '@/app/core/queryClient';
import { defineStorageKey, getFromStorage, multiRemoveFromStorage, setInStorage } from '@/app/core/storage';
import type { AppDispatch } from '@/app/core/store';
import { type ElasticListing, filterObjectsByProperty, type ListingStats } from '@/app/domain';
import type { ResponseData } from '@/contract/document';
import { closeCallout, openCallout } from './general';

type TimeById = Record<number, number>;

export type MapService = NonNullable<ResponseData<'SEARCH_SERVICES'>['Search']['find']['services']>[number];

export const favoritesKey = defineStorageKey<TimeById>('favorites', createRecordParser(parseNumber), {});
export const openedListingsKey = defineStorageKey<TimeById>(
  'opened_ads',
  createRecordParser(parseNumber),
  {},
);
export const followedSimilarListingsKey = defineStorageKey(
  'followedSimilarListings',
  createListParser(parseNumber),
  [],
);
const ownerKey = defineStorageKey<number | null>('favorites_owner', parseNumber, null);

export interface ListingState {
  list: ElasticListing[];
  total: number | null;
  sovTotal: number;
  /**
   * Number of searches so far. When it changes, the result list scrolls back to the top. Loading more pages
   * doesn't count as a search.
   */
  searches: number;
  projects: ProjectWithListings[];
  favorite: TimeById;
  opened: TimeById;
  openedCallout: boolean;
  stats: ListingStats | null;
  services: MapService[];
  openedProjects: TimeById;
  plusStats: ListingStats | null;
  followedSimilarListings: number[];
  bookableProjects?: RealEstatesProject[];
  bookableProjectsTotal: number;
  /** Property requests of other users, as found by the last search. */
  userSearches: UserSearch[];
}

declare global {
  interface RootState {
    listing: ListingState;
  }
}

const initialState: ListingState = {
  list: [],
  total: null,
  sovTotal: 0,
  searches: 0,
  projects: [],
  favorite: {},
  opened: {},
  openedCallout: false,
  stats: null,
  services: [],
  openedProjects: {},
  plusStats: null,
  followedSimilarListings: [],
  bookableProjectsTotal: 0,
  userSearches: [],
};

const slice = createSlice({
  name: 'listing',
  initialState,
  reducers: {
    refreshListListing: (
      state,
      {
        payload,
      }: PayloadAction<{
        listings: ElasticListing[];
        projects?: ProjectWithListings[];
        total: number;
        sovTotal: number;
      }>,
    ) => {
      state.list = payload.listings;
      state.total = payload.total;
      state.sovTotal = payload.sovTotal;
      state.projects = payload.projects ?? [];
      state.searches += 1;
    },
    appendListListing: (
      state,
      { payload }: PayloadAction<{ listings?: ElasticListing[]; total: number }>,
    ) => {
      state.list = filterObjectsByProperty([...state.list, ...(payload.listings ?? [])], 'id');
      state.total = payload.total;
    },
    clearAllListing: (state) => {
      state.list = [];
      state.projects = [];
      state.total = 0;
    },
    refreshStats: (state, { payload }: PayloadAction<Pick<ListingState, 'stats'>>) => {
      state.stats = payload.stats;
    },
    refreshPlusStats: (state, { payload }: PayloadAction<Pick<ListingState, 'plusStats'>>) => {
      state.plusStats = payload.plusStats;
    },
    refreshMapServices: (state, { payload }: PayloadAction<Pick<ListingState, 'services'>>) => {
      state.services = payload.services;
    },
    fetchFavorite: (state, { payload }: PayloadAction<Pick<ListingState, 'favorite'>>) => {
      state.favorite = payload.favorite;
    },
    fetchOpenedAds: (state, { payload }: PayloadAction<Pick<ListingState, 'opened'>>) => {
      state.opened = payload.opened;
    },
    addOpenedProject: (state, { payload }: PayloadAction<{ project: { id: number } }>) => {
      state.openedProjects[payload.project.id] = Date.now();
    },
    setFollowedSimilarListings: (state, { payload }: PayloadAction<{ listings: number[] }>) => {
      state.followedSimilarListings = payload.listings;
    },
    refreshBookableProject: (
      state,
      { payload }: PayloadAction<{ projects: RealEstatesProject[]; total: number }>,
    ) => {
      state.bookableProjects = payload.projects;
      state.bookableProjectsTotal = payload.total;
    },
    resetBookableProjects: (state) => {
      state.bookableProjects = [];
      state.bookableProjectsTotal = 0;
    },
    setUserSearches: (state, { payload }: PayloadAction<Pick<ListingState, 'userSearches'>>) => {
      state.userSearches = payload.userSearches;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(openCallout, (state, { payload }) => {
      if (payload.type !== 'listing') return;
      state.opened[(payload.marker as { id: number }).id] = Date.now();
      state.openedCallout = true;
    });
    builder.addCase(closeCallout, (state) => {
      state.openedCallout = false;
    });
  },
});

/**
 * Returns the projects for sale. Checks the map mode, because the store may still contain projects after the
 * mode has changed.
 */
export const selectProjectsInForSaleMode = ({ filter, listing }: RootState) =>
  filter.mapMode === 'for_sale' ? listing.bookableProjects : undefined;

export const listingReducer = slice.reducer;
export const {
  refreshListListing,
  appendListListing,
  clearAllListing,
  refreshStats,
  refreshPlusStats,
  refreshMapServices,
  fetchFavorite,
  fetchOpenedAds,
  addOpenedProject,
  setFollowedSimilarListings,
  refreshBookableProject,
  resetBookableProjects,
  setUserSearches,
} = slice.actions;

/** Replaces the favorites in the Redux store and on the device, and updates the map markers. */
export function saveFavorites(favorites: TimeById) {
  return async (dispatch: AppDispatch) => {
    dispatch(fetchFavorite({ favorite: favorites }));
    await setInStorage(favoritesKey, favorites);
    await queryClient.invalidateQueries({ queryKey: ['getFavIDsFromStorage'] });
  };
}

function changeFollowed(change: (ids: number[]) => number[]) {
  return (dispatch: AppDispatch, getState: () => RootState) => {
    const listings = change(getState().listing.followedSimilarListings);
    dispatch(setFollowedSimilarListings({ listings }));
    setInStorage(followedSimilarListingsKey, listings);
  };
}

export const addToFollowedSimilarListing = ({ listingId }: { listingId: number }) =>
  changeFollowed((ids) => [...ids, listingId]);

export const removeFromFollowedSimilarListing = ({ listingId }: { listingId: number }) =>
  changeFollowed((ids) => ids.filter((id) => id !== listingId));

/**
 * Clears favorites, followed listings, recent calls, and recent searches if they belong to another user. The
 * id of their owner is stored on the device, because the app may restart between sign-out and sign-in.
 */
export function clearFavoritesAndHistoryOfOtherUser(userId: number) {
  return async (dispatch: AppDispatch) => {
    const owner = await getFromStorage(ownerKey);
    if (owner === userId) return;
    await setInStorage(ownerKey, userId);
    if (!owner) return;
    dispatch(changeFollowed(() => []));
    multiRemoveFromStorage([{ name: 'RECENT_CALLS' }, { name: 'RECENT_SEARCHES' }]);
    queryClient.removeQueries({ queryKey: ['getRecentCalls'] });
    queryClient.removeQueries({ queryKey: ['recentSearches'] });
    await dispatch(saveFavorites({}));
  };
}

/**
 * Stores on the device which listings the user has opened on the map, so that their markers still look
 * different after a restart. Saves them whenever the user opens a listing's callout.
 */
export function saveOpenedListingsOnChange(store: {
  getState(): RootState;
  subscribe(listener: () => void): unknown;
}) {
  let { opened } = store.getState().listing;
  store.subscribe(() => {
    const { listing } = store.getState();
    if (listing.opened === opened) return;
    opened = listing.opened;
    if (listing.openedCallout) setInStorage(openedListingsKey, opened);
  });
}
