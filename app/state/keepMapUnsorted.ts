import { currentScreen } from '@/app/core/navigation';
import type { AppDispatch } from '@/app/core/store';
import { defaultState, searched, updateSort } from './filter';

/** The map has no order: a new search there drops the one that was chosen for the list. */
export function keepMapUnsorted(store: {
  getState(): AppState;
  dispatch: AppDispatch;
  subscribe(listener: () => void): unknown;
}) {
  let before = store.getState().filter;
  store.subscribe(() => {
    const { filter } = store.getState();
    const [last, { sort }] = [before, filter];
    before = filter;
    if (sort.value === null || sort !== last.sort || searched(filter) === searched(last)) return;
    if (currentScreen() === 'MapScreen') store.dispatch(updateSort({ sort: defaultState.sort }));
  });
}
