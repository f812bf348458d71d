import { queryClient } from '@/app/core/queryClient';
import { appStore } from '@/app/core/store';
import { updateFrom } from './filter';

/** A listing was published, changed or closed: the same search finds something else now. */
export function searchAgain() {
  appStore.dispatch(updateFrom({ from: 0 }));
  queryClient.invalidateQueries({ queryKey: ['fetchListing'] });
}
