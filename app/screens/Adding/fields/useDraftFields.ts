import { useMemo } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { firstPageFields, getMissingDefaults, secondPageFields } from '@/app/domain';
import { updateFieldValue } from '@/app/state';

const pages = { 1: firstPageFields, 2: secondPageFields };

/** What a page of the form asks for in the chosen category. */
export function usePageFields(page: 1 | 2) {
  const keys = useAppSelector((state) => state.newListing.categoryFields?.fields);
  return useMemo(() => pages[page].filter(({ id }) => keys?.includes(id)), [page, keys]);
}

export function useDraftValues() {
  const dispatch = useAppDispatch();
  const draft = useAppSelector((state) => state.newListing);
  const change = (values: Record<string, unknown>) => {
    for (const [field, value] of Object.entries(values)) dispatch(updateFieldValue({ field, value }));
  };
  const addDefaults = (shown: ReturnType<typeof usePageFields>) => change(getMissingDefaults(draft, shown));
  return { draft, change, addDefaults };
}
