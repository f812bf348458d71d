import { useEffect, useState } from 'react';
import { useSignedInQuery } from '@/app/state';
import { getDraftHTMLAgreement } from '../operations';
import type { Terms } from './terms';

/** Loads the agreement's text for the current terms. Also returns whether the user has accepted this text. */
export function useAgreementTextAndAcceptance(
  contractId: number | undefined,
  terms: Terms,
  isShown: boolean,
) {
  const draft = useSignedInQuery({
    queryKey: ['getDraftHTMLAgreement', contractId, terms],
    queryFn: async () => {
      const html = await getDraftHTMLAgreement({ contract_id: contractId ?? 0, contract_info: terms });
      if (!html) throw new Error('The response contains no draft');
      return html;
    },
    enabled: isShown && contractId !== undefined,
    // Never refetched, so that the user sends exactly the text that they accepted.
    staleTime: Number.POSITIVE_INFINITY,
    meta: { isFetchedOnce: true },
  });
  const html = isShown ? draft.data : undefined;

  const [accepted, setAccepted] = useState<{ html?: string }>();
  useEffect(() => {
    if (html) setAccepted((previous) => (previous?.html === html ? previous : undefined));
  }, [html]);

  return {
    request: draft,
    html,
    termsAccepted: Boolean(accepted),
    setTermsAccepted: (isAccepted: boolean) => setAccepted(isAccepted ? { html } : undefined),
    canBeSent: html !== undefined && accepted?.html === html,
  };
}
