import { useState } from 'react';
import type { Found } from '@/app/api/graphql';
import { dropOnSessionChange } from '@/app/core/session';
import { getPointsTransactionDescription } from './operations';

type Description = Found<typeof getPointsTransactionDescription>;

/** What the points went to, asked for one movement at a time. */
export function useDescriptions() {
  const [known, setKnown] = useState<Record<number, Description | 'loading' | null>>({});
  const keep = (id: number, value: (typeof known)[number]) => setKnown((all) => ({ ...all, [id]: value }));

  function load(id: number) {
    keep(id, 'loading');
    dropOnSessionChange(getPointsTransactionDescription(id)).then(
      (description) => keep(id, description),
      // A description that failed can be asked for again.
      () => keep(id, null),
    );
  }

  return { known, load };
}
