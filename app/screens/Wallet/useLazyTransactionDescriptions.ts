import { useState } from 'react';
import type { ApiResult } from '@/app/api/graphql';
import { neverSettleAfterSessionChange } from '@/app/core/session';
import { getPointsTransactionDescription } from './operations';

type Description = ApiResult<typeof getPointsTransactionDescription>;

/** Loads the description of a wallet transaction when the user asks for more details. */
export function useLazyTransactionDescriptions() {
  const [descriptions, setDescriptions] = useState<Record<number, Description | 'loading' | null>>({});
  const setDescription = (id: number, value: (typeof descriptions)[number]) =>
    setDescriptions((all) => ({ ...all, [id]: value }));

  function load(id: number) {
    setDescription(id, 'loading');
    neverSettleAfterSessionChange(getPointsTransactionDescription(id)).then(
      (description) => setDescription(id, description),
      // Replaces 'loading' after an error, so that the user can load the description again.
      () => setDescription(id, null),
    );
  }

  return { byId: descriptions, load };
}
