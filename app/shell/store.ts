import { configureStore } from '@reduxjs/toolkit';
import { type AppStore, setAppStore } from '@/app/core/store';
import {
  authReducer,
  chatReducer,
  filterReducer,
  generalReducer,
  keepMapUnsorted,
  keepOpenedListings,
  listingReducer,
  newListingReducer,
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
    // Slices hold records of any kind, upload handles and callbacks included.
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  }) satisfies AppStore;
  setAppStore(store);
  keepOpenedListings(store);
  keepMapUnsorted(store);
  return store;
}
