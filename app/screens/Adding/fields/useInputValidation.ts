import { useState } from 'react';
import { FieldRegistry } from '@/app/components/form';
import type { ListingField } from '@/app/domain';
import { useListingDraftAccessor, useListingDraftValue } from '../useListingDraft';
import { type DraftErrors, validateListingDraft } from './validateListingDraft';

/**
 * Validates the listing draft. After the first validation, the errors update with each change of the draft.
 * If `updatesWithDraft` is false, they update only with the next validation.
 */
export function useInputValidation(
  visibleFields: readonly ListingField[],
  category: number,
  updatesWithDraft = true,
) {
  const { read } = useListingDraftAccessor();
  const draft = useListingDraftValue((values) => values);
  const [fieldRegistries] = useState(() => ({ 1: new FieldRegistry(), 2: new FieldRegistry() }));
  const [lastErrors, setLastErrors] = useState<DraftErrors>();
  const errors =
    lastErrors && updatesWithDraft
      ? validateListingDraft(draft, visibleFields, category)
      : (lastErrors ?? {});

  /**
   * Validates one page of the form and scrolls to its first error. Ignores the errors of the other page,
   * because the user can't correct them here.
   */
  function validate(page: 1 | 2) {
    // Read the draft from the store: the latest input may not be rendered yet.
    const latestErrors = validateListingDraft(read(), visibleFields, category);
    setLastErrors(latestErrors);
    if (!Object.values(latestErrors).some((error) => error.page === page)) return true;
    fieldRegistries[page].focusFirst((name) => latestErrors[name]?.page === page);
    return false;
  }
  return { validate, errors, fieldRegistries };
}
