import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo } from 'react';
import { type RouteName, useAppRoute } from '@/app/core/navigation';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import {
  beginFlow,
  type DraftFlow,
  draftOf,
  emptyNewListing,
  type NewListingState,
  readDraft,
} from '@/app/state';

/** Pages that several flows share are told which one they are a step of. Links open the first one. */
export interface Step {
  flow?: DraftFlow;
}

const flows: Partial<Record<RouteName, DraftFlow>> = {
  AddRegaIDScreen: 'licensed',
  RegaListingDetails: 'licensed',
  AddRegaPriceScreen: 'licensed',
  RegaLicensePrices: 'licence-service',
  RegaDeedsIDScreen: 'licence-service',
};

/** The flow that a page is a step of. */
export function flowOf(page: { name: string; params?: object }): DraftFlow {
  const { name, params } = page as { name: RouteName; params?: Step & { listing?: { id: number } } };
  if (name === 'EditListingScreen') return `edit-${params?.listing?.id ?? 0}`;
  return flows[name] ?? params?.flow ?? 'request';
}

const useDraftFlow = () => flowOf(useAppRoute());

/** The draft that the calling page works on. */
export function useDraft() {
  const flow = useDraftFlow();
  return useMemo(() => draftOf(flow), [flow]);
}

/**
 * A license is for one listing: what would be corrected on any page once that is on its way would be
 * in none. The other flows let their user correct it, and publish once more.
 */
export function useIsLicensing() {
  const flow = useDraftFlow();
  return useAppSelector(() => flow === 'licensed' && draftOf(flow).isBeingSent());
}

/** For the page that a listing is begun on, whichever way leads there. */
export function useFlowBeginning(isBeginning = true) {
  const dispatch = useAppDispatch();
  const flow = useDraftFlow();
  const begin = useCallback(() => {
    if (isBeginning) dispatch(beginFlow(flow));
  }, [dispatch, flow, isBeginning]);
  useFocusEffect(begin);
  useEffect(() => {
    const draft = draftOf(flow);
    // The pages that published it are gone: the next home would take the place of that one.
    if (isBeginning && draft.read().sent?.isPublished) draft.change(emptyNewListing());
  }, [flow, isBeginning]);
}

export function useDraftValue<Value>(select: (draft: NewListingState) => Value) {
  const flow = useDraftFlow();
  return useAppSelector((state) => select(readDraft(state, flow)));
}
