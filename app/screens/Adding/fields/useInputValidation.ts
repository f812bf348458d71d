import { useState } from 'react';
import type { ListingField } from '@/app/domain';
import { useDraft, useDraftValue } from '../useDraft';
import { checkDraft, type DraftErrors } from './checkDraft';

/**
 * The check of the listing draft. Once it has run, its errors follow each change of the draft,
 * unless `follows` is off: then they stay until the next run.
 */
export function useInputValidation(shown: readonly ListingField[], category: number, follows = true) {
  const { read } = useDraft();
  const draft = useDraftValue((values) => values);
  const [found, setFound] = useState<DraftErrors>();
  const errors = found && follows ? checkDraft(draft, shown, category) : (found ?? {});

  function check() {
    // What was typed last may not be drawn yet.
    const latest = checkDraft(read(), shown, category);
    setFound(latest);
    return Object.values(latest);
  }
  /** With a page only the errors that can be mended there count. */
  const validate = (page?: number) => !check().some((error) => !page || error.page === page);
  return { check, validate, errors, hasError: Object.keys(errors).length > 0 };
}
