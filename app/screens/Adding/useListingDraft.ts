import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo } from 'react';
import { useAppRoute } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import {
  type DraftFlow,
  emptyNewListing,
  getCurrentDraftAccessor,
  getDraftFlow,
  type NewListingState,
  selectDraft,
  startOrResumeDraft,
} from '@/app/state';

/**
 * Route params of a screen that several forms for adding a listing share. `flow` tells which form the screen
 * belongs to. The default is 'request', for example after opening a link.
 */
export interface FlowParams {
  flow?: DraftFlow;
}

const useDraftFlow = () => getDraftFlow(useAppRoute()) ?? 'request';

/** Returns functions that read and change the draft of the current screen. */
export function useListingDraftAccessor() {
  const flow = useDraftFlow();
  return useMemo(() => getCurrentDraftAccessor(flow), [flow]);
}

/**
 * Returns whether a licensed listing is being sent to the server. Lock the form's steps meanwhile: a license
 * can be used only once, so a corrected listing couldn't be sent again. Other listings can be corrected and
 * sent again.
 */
export function useIsSendingLicensedListing() {
  const flow = useDraftFlow();
  return useAppSelector(() => flow === 'licensed' && getCurrentDraftAccessor(flow).isBeingSent());
}

/**
 * Starts a new listing draft, or continues a half-filled draft, whenever the screen gets focus. Does nothing
 * if `isFirstScreen` is false, because later steps of the form use the draft of the first step.
 */
export function useStartOrResumeDraftOnFocus(isFirstScreen = true) {
  const dispatch = useAppDispatch();
  const flow = useDraftFlow();
  const startDraft = useCallback(() => {
    if (isFirstScreen) dispatch(startOrResumeDraft(flow));
  }, [dispatch, flow, isFirstScreen]);
  useFocusEffect(startDraft);
  useEffect(() => {
    const draft = getCurrentDraftAccessor(flow);
    // Clear a draft that is already published. Otherwise the next listing would overwrite the published one.
    if (isFirstScreen && draft.read().sent?.isPublished) draft.change(emptyNewListing());
  }, [flow, isFirstScreen]);
}

export function useListingDraftValue<Value>(select: (draft: NewListingState) => Value) {
  const flow = useDraftFlow();
  return useAppSelector((state) => select(selectDraft(state, flow)));
}
