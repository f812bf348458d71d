import { currentScreen } from '@/app/core/navigation';
import type { AppDispatch } from '@/app/core/store';
import { defaultState, serializeSearchCriteria, updateSort } from './filter';

/** Resets the sort order when a new search starts on the map, because only the list has a sort button. */
export function resetSortOnMapSearch(store: {
  getState(): RootState;
  dispatch: AppDispatch;
  subscribe(listener: () => void): unknown;
}) {
  let lastFilter = store.getState().filter;
  store.subscribe(() => {
    const { filter } = store.getState();
    const [previousFilter, { sort }] = [lastFilter, filter];
    lastFilter = filter;
    if (
      sort.value === null ||
      sort !== previousFilter.sort ||
      serializeSearchCriteria(filter) === serializeSearchCriteria(previousFilter)
    )
      return;
    if (currentScreen() === 'MapScreen') store.dispatch(updateSort({ sort: defaultState.sort }));
  });
}
