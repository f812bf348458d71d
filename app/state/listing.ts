import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ProjectWithListings, RealEstatesProject } from '@/app/api/projects';
import type { UserSearch } from '@/app/api/requests';
import { queryClient } from '@/app/core/queryClient';
import { aNumber, listOf, tableOf } from '@/app/core/shapes';
import { getFromStorage, multiRemoveFromStorage, setInStorage, storageKey } from '@/app/core/storage';
import type { AppDispatch } from '@/app/core/store';
import { type ElasticListing, filterObjectsByProperty, type ListingStats } from '@/app/domain';
import type { Answer } from '@/contract/document';
import { closeCallout, openCallout } from './general';

type TimeById = Record<number, number>;

export type MapService = NonNullable<Answer<'SEARCH_SERVICES'>['Search']['find']['services']>[number];

export const favoritesKey = storageKey<TimeById>('favorites', tableOf(aNumber), {});
export const openedKey = storageKey<TimeById>('opened_ads', tableOf(aNumber), {});
export const followedKey = storageKey('followedSimilarListings', listOf(aNumber), []);
const ownerKey = storageKey<number | null>('favorites_owner', aNumber, null);

export interface ListingState {
  list: ElasticListing[];
  total: number | null;
  sovTotal: number;
  /** Counts the first pages: each begins a list of its own. */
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
  /** Other users' property requests, as they were last found. */
  userSearches: UserSearch[];
}

declare global {
  interface AppState {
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

/** Another filter may lead to another mode and leave the projects in the store. */
export const projectsForSale = ({ filter, listing }: AppState) =>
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

/** Replaces the favourites in the store, on the device and on the map's markers. */
export function keepFavorites(favorite: TimeById) {
  return async (dispatch: AppDispatch) => {
    dispatch(fetchFavorite({ favorite }));
    await setInStorage(favoritesKey, favorite);
    await queryClient.invalidateQueries({ queryKey: ['getFavIDsFromStorage'] });
  };
}

function changeFollowed(change: (ids: number[]) => number[]) {
  return (dispatch: AppDispatch, getState: () => AppState) => {
    const listings = change(getState().listing.followedSimilarListings);
    dispatch(setFollowedSimilarListings({ listings }));
    setInStorage(followedKey, listings);
  };
}

export const addToFollowedSimilarListing = ({ listingId }: { listingId: number }) =>
  changeFollowed((ids) => [...ids, listingId]);

export const removeFromFollowedSimilarListing = ({ listingId }: { listingId: number }) =>
  changeFollowed((ids) => ids.filter((id) => id !== listingId));

/**
 * Favourites, followed listings and their like stay when their user signs out, and go when somebody
 * else signs in. The device remembers whose they are, for it may restart in between.
 */
export function claimListings(userId: number) {
  return async (dispatch: AppDispatch) => {
    const owner = await getFromStorage(ownerKey);
    if (owner === userId) return;
    await setInStorage(ownerKey, userId);
    if (!owner) return;
    dispatch(changeFollowed(() => []));
    multiRemoveFromStorage([{ name: 'RECENT_CALLS' }, { name: 'RECENT_SEARCHES' }]);
    queryClient.removeQueries({ queryKey: ['getRecentCalls'] });
    queryClient.removeQueries({ queryKey: ['recentSearches'] });
    await dispatch(keepFavorites({}));
  };
}

/** The store writes the opened listings whenever a callout has added one. */
export function keepOpenedListings(store: {
  getState(): AppState;
  subscribe(listener: () => void): unknown;
}) {
  let { opened } = store.getState().listing;
  store.subscribe(() => {
    const { listing } = store.getState();
    if (listing.opened === opened) return;
    opened = listing.opened;
    if (listing.openedCallout) setInStorage(openedKey, opened);
  });
}
