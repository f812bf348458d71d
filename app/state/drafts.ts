import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RouteName } from '@/app/core/navigation';
import { resolveOnSessionChange } from '@/app/core/session';
import { appStore } from '@/app/core/store';
import {
  type DraftAction,
  draftReducer,
  emptyDraft,
  emptyNewListing,
  type NewListingState,
  updateFieldValue,
} from './newListing';

/** The flows for adding a listing, and one flow per edited listing. Each flow has its own draft. */
export type DraftFlow = 'request' | 'daily-rent' | 'licensed' | 'licence-service' | `edit-${number}`;

// If Android has ended the app, only these screens and `EditListingScreen` reopen. Their param `flow` takes
// precedence.
const flowsByScreen: Partial<Record<RouteName, DraftFlow>> = {
  SelectCategoryScreen: 'request',
  UploadImagesScreen: 'request',
  UploadFromCameraScreen: 'request',
  VirtualTourLinkScreen: 'request',
  SelectLocationScreen: 'request',
  EntryFirstScreen: 'request',
  EntrySecondScreen: 'request',
  ListingPreviewScreen: 'request',
  AddRegaIDScreen: 'licensed',
  RegaListingDetails: 'licensed',
  AddRegaPriceScreen: 'licensed',
  RegaLicensePrices: 'licence-service',
  RegaDeedsIDScreen: 'licence-service',
};

/**
 * Returns the flow that a screen belongs to, or undefined if it doesn't show a draft. Several flows share some
 * screens, and tell them the flow as a param.
 */
export function getDraftFlow(route: { name: string; params?: object }): DraftFlow | undefined {
  const { name, params } = route as {
    name: RouteName;
    params?: { flow?: DraftFlow; listing?: { id: number } };
  };
  if (name === 'EditListingScreen') return `edit-${params?.listing?.id ?? 0}`;
  return flowsByScreen[name] && (params?.flow ?? flowsByScreen[name]);
}

/**
 * Each flow, which is one way to add or edit a listing, has two draft slots. Users can then start the next
 * listing while the previous one is being sent.
 */
type Slot = DraftFlow | `${DraftFlow}/2`;

interface Drafts {
  userId?: number;
  drafts: Partial<Record<Slot, NewListingState>>;
  sending: Partial<Record<Slot, boolean>>;
  /** For each way to add or edit a listing: true if its screens show the second of its two drafts. */
  turned: Partial<Record<DraftFlow, boolean>>;
}

declare global {
  interface RootState {
    newListing: Drafts;
  }
}

const draftChanged = createAction<{ slot: Slot; change: DraftAction }>('newListing/draftChanged');
const sendingChanged = createAction<{ slot: Slot; isSending: boolean }>('newListing/sendingChanged');
/**
 * Dispatch this on the first screen of a flow. Continues the flow's unfinished draft. If that draft is being
 * sent, shows an empty draft instead, so that the user can start the next listing. If the server rejects the
 * sent draft, a later start of the flow shows it again.
 */
export const startOrResumeDraft = createAction<DraftFlow>('newListing/startOrResumeDraft');
/** Keeps the drafts if they belong to the given user. Deletes them if another user signs in. */
export const clearDraftsOfOtherUser = createAction<number>('newListing/clearDraftsOfOtherUser');

const noDrafts: Drafts = { drafts: {}, sending: {}, turned: {} };

const getSlots = ({ turned }: Drafts, flow: DraftFlow): [shown: Slot, other: Slot] =>
  turned[flow] ? [`${flow}/2`, flow] : [flow, `${flow}/2`];

export const newListingReducer = createReducer<Drafts>(noDrafts, (builder) => {
  builder.addCase(draftChanged, ({ drafts }, { payload: { slot, change } }) => {
    if (emptyNewListing.match(change)) delete drafts[slot];
    else drafts[slot] = draftReducer(drafts[slot], change);
  });
  builder.addCase(sendingChanged, ({ sending }, { payload: { slot, isSending } }) => {
    sending[slot] = isSending;
  });
  builder.addCase(startOrResumeDraft, (state, { payload: flow }) => {
    const [shown, other] = getSlots(state, flow);
    const isHalfFilled = state.drafts[shown] && !state.sending[shown];
    if (!isHalfFilled && !state.sending[other]) state.turned[flow] = !state.turned[flow];
  });
  builder.addCase(clearDraftsOfOtherUser, (state, { payload: userId }) => {
    const isOtherUser = state.userId !== undefined && state.userId !== userId;
    return { ...(isOtherUser ? noDrafts : state), userId };
  });
});

const getShownSlot = ({ newListing }: RootState, flow: DraftFlow) => getSlots(newListing, flow)[0];

export const selectDraft = (state: RootState, flow: DraftFlow) =>
  state.newListing.drafts[getShownSlot(state, flow)] ?? emptyDraft;

function createDraftAccess(flow: DraftFlow, slot: () => Slot) {
  const change = (action: DraftAction) => appStore.dispatch(draftChanged({ slot: slot(), change: action }));
  return {
    flow,
    read: () => appStore.getState().newListing.drafts[slot()] ?? emptyDraft,
    isEmpty: () => (appStore.getState().newListing.drafts[slot()] ?? emptyDraft) === emptyDraft,
    change,
    set: (values: Partial<NewListingState>) => {
      for (const [field, value] of Object.entries(values)) change(updateFieldValue({ field, value }));
    },
    isBeingSent: () => Boolean(appStore.getState().newListing.sending[slot()]),
    /**
     * Returns whether the form's screens show this draft. False if the user has started another draft while
     * this draft is being sent.
     */
    isShown: () => getShownSlot(appStore.getState(), flow) === slot(),
  };
}

export type ListingDraft = ReturnType<typeof createDraftAccess>;

/**
 * Returns the current draft of a flow (the screens for adding or editing a listing). Also works after these
 * screens have closed, for example when an upload ends.
 */
export const getCurrentDraftAccessor = (flow: DraftFlow): ListingDraft =>
  createDraftAccess(flow, () => getShownSlot(appStore.getState(), flow));

/**
 * Sends the current draft of a flow, and marks the draft as being sent until `send` has finished. `send`
 * always works with this draft, even if the user starts another one meanwhile.
 */
export function sendCurrentDraft<Result>(flow: DraftFlow, send: (draft: ListingDraft) => Promise<Result>) {
  const slot = getShownSlot(appStore.getState(), flow);
  appStore.dispatch(sendingChanged({ slot, isSending: true }));
  const result = send(createDraftAccess(flow, () => slot));
  const end = () => appStore.dispatch(sendingChanged({ slot, isSending: false }));
  resolveOnSessionChange(result).then(end, end);
  return result;
}
