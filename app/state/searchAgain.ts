import { queryClient } from '@/app/core/queryClient';
import { appStore } from '@/app/core/store';
import { updateFrom } from './filter';
import { closeCallout } from './general';

/** A listing was published, changed or closed: the same search finds something else now. */
export function searchAgain() {
  // The card on the map may show that very listing as it was.
  appStore.dispatch(closeCallout());
  appStore.dispatch(updateFrom({ from: 0 }));
  queryClient.invalidateQueries({ queryKey: ['fetchListing'] });
}
