import { createSlice } from '@reduxjs/toolkit';

export type NewListingState = Record<string, unknown>;

declare global {
  interface AppState {
    newListing: NewListingState;
  }
}

const initialState: NewListingState = {};

const slice = createSlice({
  name: 'newListing',
  initialState,
  reducers: { emptyNewListing: () => initialState },
});

export const newListingReducer = slice.reducer;
export const { emptyNewListing } = slice.actions;
