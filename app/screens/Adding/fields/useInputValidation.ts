import { useState } from 'react';
import { FieldSpots } from '@/app/components/form';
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
  const [spots] = useState(() => ({ 1: new FieldSpots(), 2: new FieldSpots() }));
  const [found, setFound] = useState<DraftErrors>();
  const errors = found && follows ? checkDraft(draft, shown, category) : (found ?? {});

  function check() {
    // What was typed last may not be drawn yet.
    const latest = checkDraft(read(), shown, category);
    setFound(latest);
    return latest;
  }
  /** Shows what is wrong on a page, and counts only that: it can't be mended elsewhere. */
  function validate(page: 1 | 2) {
    const latest = check();
    if (!Object.values(latest).some((error) => error.page === page)) return true;
    spots[page].showFirst((name) => latest[name]?.page === page);
    return false;
  }
  return { check, validate, errors, spots };
}
