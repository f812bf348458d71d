import { queryClient } from '@/app/core/queryClient';
import { appStore } from '@/app/core/store';
import { updateFrom } from './filter';
import { closeCallout } from './general';

/** Repeats the current search. Call this after a listing was published, changed, or closed. */
export function restartSearch() {
  // Close the listing preview on the map: it may show old data of the changed listing.
  appStore.dispatch(closeCallout());
  appStore.dispatch(updateFrom({ from: 0 }));
  // Pages that aren't shown at the moment would otherwise appear again with the old data.
  queryClient.removeQueries({ queryKey: ['fetchListing'], type: 'inactive' });
  queryClient.invalidateQueries({ queryKey: ['fetchListing'] });
}
