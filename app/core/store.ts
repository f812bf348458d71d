import type { Action, Store, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

// Each Redux slice adds its state to `AppState`.
declare global {
  interface AppState {}
}

export type AppDispatch = ThunkDispatch<AppState, undefined, UnknownAction>;
export type AppStore = Omit<Store<AppState, Action>, 'dispatch'> & { dispatch: AppDispatch };

/** The app's Redux store. `app/shell` creates it at startup. */
export let appStore: AppStore;

export function setAppStore(store: AppStore) {
  appStore = store;
}

export const useAppSelector = useSelector.withTypes<AppState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
