import { configureStore } from '@reduxjs/toolkit';
import { type AppStore, setAppStore } from '@/app/core/store';
import {
  authReducer,
  chatReducer,
  filterReducer,
  generalReducer,
  listingReducer,
  newListingReducer,
  resetSortOnMapSearch,
  saveOpenedListingsOnChange,
} from '@/app/state';

export function createAppStore(): AppStore {
  const store = configureStore({
    reducer: {
      general: generalReducer,
      filter: filterReducer,
      listing: listingReducer,
      auth: authReducer,
      newListing: newListingReducer,
      chat: chatReducer,
    },
    // The state contains values that can't be serialized, such as callbacks, so these checks are disabled.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  }) satisfies AppStore;
  setAppStore(store);
  saveOpenedListingsOnChange(store);
  resetSortOnMapSearch(store);
  return store;
}
