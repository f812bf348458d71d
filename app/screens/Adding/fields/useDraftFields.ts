import { useEffect, useMemo } from 'react';
import { firstPageFields, getMissingDefaults, secondPageFields } from '@/app/domain';
import { useListingDraftAccessor, useListingDraftValue } from '../useListingDraft';

const pages = { 1: firstPageFields, 2: secondPageFields };

/** Returns the fields on a form page for the chosen category. */
export function useListingFormFields(page: 1 | 2) {
  const keys = useListingDraftValue(({ categoryFields }) => categoryFields?.fields);
  return useMemo(() => pages[page].filter(({ id }) => keys?.includes(id)), [page, keys]);
}

export function useAddMissingDefaults(fields: ReturnType<typeof useListingFormFields>) {
  const draft = useListingDraftAccessor();
  useEffect(() => draft.set(getMissingDefaults(draft.read(), fields)), [draft, fields]);
}

export function useEditableListingDraft() {
  const { set } = useListingDraftAccessor();
  const draft = useListingDraftValue((values) => values);
  return { draft, set };
}
