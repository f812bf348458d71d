import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { MapRegion } from '@/app/core/config';
import { logToSentry } from '@/app/core/crashReporting';
import { currentEntry, type GlobalModalType, type ModalWithParams } from '@/app/core/navigation';
import { parseBoolean, parseNumber } from '@/app/core/parsers';
import { defineStorageKey, setInStorage } from '@/app/core/storage';
import type { AppDispatch } from '@/app/core/store';
import type { City } from '@/app/domain';
import { loggedOut } from './signOut';

export type MapType = 'standard' | 'satellite';
export type CalloutType = 'listing' | 'service' | 'user_searches';

interface WaitingModal {
  type: GlobalModalType;
  params: object;
  routeKey?: string;
}

export interface GeneralState {
  isAppReady: boolean;
  goToLocation: MapRegion | null;
  callout: { open: boolean; marker: unknown; type?: CalloutType };
  isGlobalModalOpen: boolean;
  globalModalType: GlobalModalType;
  hasSnapChatClicked: boolean;
  /** Route key of the screen on which the modal was opened. */
  globalModalRouteKey?: string;
  /** Props for the content of the open modal. */
  globalModalParams: object;
  /** Modals that are still open on screens further down in the navigation stack. */
  waitingModals: WaitingModal[];
  backgroundUploads: Record<string, { uploadId: string; progress: number }>;
  cities: City[];
  isMapMoving: boolean;
  mapType: MapType;
  isLoading: boolean;
  referralCode?: string;
}

declare global {
  interface RootState {
    general: GeneralState;
  }
}

export const servicesBadgeDismissedKey = defineStorageKey(
  'TARVIK_HAS_SNAPCHAT_MENU_CLICKED',
  parseBoolean,
  false,
);
export const showFeedButtonKey = defineStorageKey('show_feed', parseBoolean, false);
export const appOpenCountKey = defineStorageKey('open_times', parseNumber, 0);

const initialState: GeneralState = {
  isAppReady: false,
  goToLocation: null,
  callout: { open: false, marker: null, type: 'listing' },
  isGlobalModalOpen: false,
  globalModalType: 'stats',
  hasSnapChatClicked: true,
  globalModalParams: { listing: null },
  waitingModals: [],
  backgroundUploads: {},
  cities: [],
  isMapMoving: false,
  mapType: 'standard',
  isLoading: false,
};

const slice = createSlice({
  name: 'general',
  initialState,
  reducers: {
    setIsAppReady: (state) => {
      state.isAppReady = true;
    },
    updateGoToLocation: (state, { payload }: PayloadAction<Pick<GeneralState, 'goToLocation'>>) => {
      state.goToLocation = payload.goToLocation;
    },
    openCallout: {
      prepare: (payload: { marker: unknown; type?: CalloutType }) => ({
        payload,
        meta: { routeKey: currentEntry()?.key },
      }),
      reducer(
        state,
        {
          payload,
          meta,
        }: PayloadAction<{ marker: unknown; type?: CalloutType }, string, { routeKey?: string }>,
      ) {
        state.callout = { marker: payload.marker, open: true, type: payload.type };
        if (state.globalModalRouteKey === meta.routeKey) state.isGlobalModalOpen = false;
      },
    },
    closeCallout: (state) => {
      state.callout.open = false;
    },
    globalModalOpened: (state, { payload }: PayloadAction<ModalWithParams & { routeKey?: string }>) => {
      const { isGlobalModalOpen, globalModalType: type, globalModalParams: params } = state;
      const { globalModalRouteKey: routeKey } = state;
      if (isGlobalModalOpen && routeKey !== payload.routeKey) {
        state.waitingModals.push({ type, params, routeKey });
      }
      state.isGlobalModalOpen = true;
      state.globalModalRouteKey = payload.routeKey;
      state.globalModalType = payload.type;
      if (payload.params) state.globalModalParams = payload.params;
    },
    closeModalOver: (state, { payload: routeKey }: PayloadAction<string | undefined>) => {
      state.waitingModals = state.waitingModals.filter((modal) => modal.routeKey !== routeKey);
      if (routeKey !== state.globalModalRouteKey) return;
      state.isGlobalModalOpen = false;
      state.globalModalParams = initialState.globalModalParams;
    },
    snapchatClickedChanged: (state, { payload }: PayloadAction<{ clicked: boolean }>) => {
      state.hasSnapChatClicked = payload.clicked;
    },
    addBackgroundUpload: (state, { payload }: PayloadAction<{ fileUrl: string; uploadId: string }>) => {
      state.backgroundUploads[payload.fileUrl] = { uploadId: payload.uploadId, progress: 0 };
    },
    // Ignores progress of unknown uploads: a late event must not bring back a removed upload.
    updateBackgroundUploadProgress: (
      state,
      { payload }: PayloadAction<{ fileUrl?: string; progress: number }>,
    ) => {
      const upload = payload.fileUrl ? state.backgroundUploads[payload.fileUrl] : undefined;
      if (upload) upload.progress = payload.progress;
    },
    removeBackgroundUpload: (state, { payload }: PayloadAction<{ fileUrl?: string }>) => {
      if (payload.fileUrl) delete state.backgroundUploads[payload.fileUrl];
    },
    setCities: (state, { payload }: PayloadAction<Pick<GeneralState, 'cities'>>) => {
      state.cities = payload.cities;
    },
    setIsMapMoving: (state, { payload }: PayloadAction<Pick<GeneralState, 'isMapMoving'>>) => {
      state.isMapMoving = payload.isMapMoving;
    },
    setMapType: (state, { payload }: PayloadAction<Pick<GeneralState, 'mapType'>>) => {
      state.mapType = payload.mapType;
    },
    setIsLoading: (state, { payload }: PayloadAction<Pick<GeneralState, 'isLoading'>>) => {
      state.isLoading = payload.isLoading;
    },
    setReferralCode: (state, { payload }: PayloadAction<Pick<GeneralState, 'referralCode'>>) => {
      state.referralCode = payload.referralCode;
    },
  },
  extraReducers: (builder) => {
    // On sign-out, keep values that are set only once per app start: without `isAppReady`, for example, links
    // would no longer open screens. Uploads continue too, because the drafts that need them are kept.
    builder.addCase(loggedOut, ({ isAppReady, cities, hasSnapChatClicked, backgroundUploads }) => ({
      ...initialState,
      isAppReady,
      cities,
      hasSnapChatClicked,
      backgroundUploads,
    }));
  },
});

export const generalReducer = slice.reducer;
export const {
  setIsAppReady,
  updateGoToLocation,
  openCallout,
  closeCallout,
  closeModalOver,
  addBackgroundUpload,
  updateBackgroundUploadProgress,
  removeBackgroundUpload,
  setCities,
  setIsMapMoving,
  setMapType,
  setIsLoading,
  setReferralCode,
} = slice.actions;

/** Closes the modal on the current screen. */
export const closeGlobalModal = () => closeModalOver(currentEntry()?.key);

/** Returns the modal that is open on the given screen, if there is one. */
export function selectModalOnScreen({ general }: RootState, routeKey: string) {
  const { isGlobalModalOpen, globalModalRouteKey, globalModalType, globalModalParams } = general;
  if (isGlobalModalOpen && globalModalRouteKey === routeKey) {
    return { type: globalModalType, params: globalModalParams };
  }
  return general.waitingModals.find((modal) => modal.routeKey === routeKey);
}

export function openGlobalModal(modal: ModalWithParams) {
  return (dispatch: AppDispatch) => {
    logToSentry('openGlobalModal', modal.type);
    dispatch(slice.actions.globalModalOpened({ ...modal, routeKey: currentEntry()?.key }));
  };
}

export function updateSnapchatClicked({ clicked }: { clicked: boolean }) {
  return (dispatch: AppDispatch) => {
    setInStorage(servicesBadgeDismissedKey, clicked);
    dispatch(slice.actions.snapchatClickedChanged({ clicked }));
  };
}
