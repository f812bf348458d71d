import type { Action, Store, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';

// Each Redux slice adds its state to `RootState`.
declare global {
  interface RootState {}
}

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;
export type AppStore = Omit<Store<RootState, Action>, 'dispatch'> & { dispatch: AppDispatch };

/** The app's Redux store. `app/shell` creates it at startup. */
export let appStore: AppStore;

export function setAppStore(store: AppStore) {
  appStore = store;
}

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
