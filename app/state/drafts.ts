import { createAction, createReducer } from '@reduxjs/toolkit';
import { settleOnSessionChange } from '@/app/core/session';
import { appStore } from '@/app/core/store';
import {
  type DraftAction,
  draftReducer,
  emptyDraft,
  emptyNewListing,
  type NewListingState,
  updateFieldValue,
} from './newListing';

/** The ways to a listing. Each has a draft of its own, and so has every listing that is being edited. */
export type DraftFlow = 'request' | 'daily-rent' | 'licensed' | 'licence-service' | `edit-${number}`;

/** Two for each flow: the next listing can be begun while one is on its way. */
type Slot = DraftFlow | `${DraftFlow}/2`;

interface Drafts {
  userId?: number;
  drafts: Partial<Record<Slot, NewListingState>>;
  sending: Partial<Record<Slot, boolean>>;
  /** The flows whose pages show the second slot. */
  turned: Partial<Record<DraftFlow, boolean>>;
}

declare global {
  interface AppState {
    newListing: Drafts;
  }
}

const draftChanged = createAction<{ slot: Slot; change: DraftAction }>('newListing/draftChanged');
const sendingChanged = createAction<{ slot: Slot; isSending: boolean }>('newListing/sendingChanged');
/**
 * For the first page of a flow. It goes on with what is half filled there, but never with a draft
 * that is on its way; one that was refused after its pages had been left is there again.
 */
export const beginFlow = createAction<DraftFlow>('newListing/beginFlow');
/** Drafts stay when their user signs out, and go when somebody else signs in. */
export const claimDrafts = createAction<number>('newListing/claimDrafts');

const none: Drafts = { drafts: {}, sending: {}, turned: {} };

const slotsOf = ({ turned }: Drafts, flow: DraftFlow): [shown: Slot, other: Slot] =>
  turned[flow] ? [`${flow}/2`, flow] : [flow, `${flow}/2`];

export const newListingReducer = createReducer<Drafts>(none, (builder) => {
  builder.addCase(draftChanged, ({ drafts }, { payload: { slot, change } }) => {
    if (emptyNewListing.match(change)) delete drafts[slot];
    else drafts[slot] = draftReducer(drafts[slot], change);
  });
  builder.addCase(sendingChanged, ({ sending }, { payload: { slot, isSending } }) => {
    sending[slot] = isSending;
  });
  builder.addCase(beginFlow, (state, { payload: flow }) => {
    const [shown, other] = slotsOf(state, flow);
    const isHalfFilled = state.drafts[shown] && !state.sending[shown];
    if (!isHalfFilled && !state.sending[other]) state.turned[flow] = !state.turned[flow];
  });
  builder.addCase(claimDrafts, (state, { payload: userId }) => {
    const isOther = state.userId !== undefined && state.userId !== userId;
    return { ...(isOther ? none : state), userId };
  });
});

const shownSlot = ({ newListing }: AppState, flow: DraftFlow) => slotsOf(newListing, flow)[0];

export const readDraft = (state: AppState, flow: DraftFlow) =>
  state.newListing.drafts[shownSlot(state, flow)] ?? emptyDraft;

function draftAt(flow: DraftFlow, slot: () => Slot) {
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
    /** Not once its flow was begun anew. */
    isShown: () => shownSlot(appStore.getState(), flow) === slot(),
  };
}

export type Draft = ReturnType<typeof draftAt>;

/** For the pages of a flow, and for what ends when they are gone, such as an upload. */
export const draftOf = (flow: DraftFlow): Draft => draftAt(flow, () => shownSlot(appStore.getState(), flow));

/**
 * For the whole order that sends the draft of a flow: it gets that very draft, whichever one the
 * pages show by the time of the answer.
 */
export function markDraftSendingWhile<Result>(flow: DraftFlow, send: (draft: Draft) => Promise<Result>) {
  const slot = shownSlot(appStore.getState(), flow);
  appStore.dispatch(sendingChanged({ slot, isSending: true }));
  const sent = send(draftAt(flow, () => slot));
  const end = () => appStore.dispatch(sendingChanged({ slot, isSending: false }));
  settleOnSessionChange(sent).then(end, end);
  return sent;
}
