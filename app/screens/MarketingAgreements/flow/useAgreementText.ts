import { useEffect, useState } from 'react';
import { useOwnQuery } from '@/app/state';
import { getDraftHTMLAgreement } from '../operations';
import type { Terms } from './terms';

/** The agreement as the server words it for these very terms, and whether the user accepts that text. */
export function useAgreementText(contractId: number | undefined, terms: Terms, isShown: boolean) {
  const draft = useOwnQuery({
    queryKey: ['getDraftHTMLAgreement', contractId, terms],
    queryFn: async () => {
      const html = await getDraftHTMLAgreement({ contract_id: contractId ?? 0, contract_info: terms });
      if (!html) throw new Error('The answer lacks the draft');
      return html;
    },
    enabled: isShown && contractId !== undefined,
    // The text that was accepted is the one that is sent.
    staleTime: Number.POSITIVE_INFINITY,
    meta: { isAskedOnce: true },
  });
  const html = isShown ? draft.data : undefined;

  const [accepted, setAccepted] = useState<{ html?: string }>();
  useEffect(() => {
    if (html) setAccepted((last) => (last?.html === html ? last : undefined));
  }, [html]);

  return {
    request: draft,
    html,
    termsAccepted: Boolean(accepted),
    setTermsAccepted: (isAccepted: boolean) => setAccepted(isAccepted ? { html } : undefined),
    canBeSent: html !== undefined && accepted?.html === html,
  };
}
