import type { Action, Store, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

// Each slice adds its part through `declare global`, as the routes do.
declare global {
  interface AppState {}
}

export type AppDispatch = ThunkDispatch<AppState, undefined, UnknownAction>;
export type AppStore = Omit<Store<AppState, Action>, 'dispatch'> & { dispatch: AppDispatch };

/** The one store, put together and handed in by the shell. */
export let appStore: AppStore;

export function setAppStore(store: AppStore) {
  appStore = store;
}

export const useAppSelector = useSelector.withTypes<AppState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
