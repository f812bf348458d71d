import { useMemo } from 'react';
import { firstPageFields, getMissingDefaults, secondPageFields } from '@/app/domain';
import { useDraft, useDraftValue } from '../useDraft';

const pages = { 1: firstPageFields, 2: secondPageFields };

/** What a page of the form asks for in the chosen category. */
export function usePageFields(page: 1 | 2) {
  const keys = useDraftValue(({ categoryFields }) => categoryFields?.fields);
  return useMemo(() => pages[page].filter(({ id }) => keys?.includes(id)), [page, keys]);
}

export function useDraftValues() {
  const { set: change } = useDraft();
  const draft = useDraftValue((values) => values);
  const addDefaults = (shown: ReturnType<typeof usePageFields>) => change(getMissingDefaults(draft, shown));
  return { draft, change, addDefaults };
}
