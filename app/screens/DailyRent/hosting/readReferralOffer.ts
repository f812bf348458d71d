import { appConfig } from '@/app/core/config';
import { asList } from '@/app/core/helpers';

interface Offer {
  description?: string;
  bold_title?: string;
  list?: string[];
}

/** What the server says of an offer in the app's language; the text may be no JSON at all. */
export function readReferralOffer(text?: string | null) {
  let offer: Offer | null | undefined;
  try {
    const languages: Record<string, Offer | undefined> | null = JSON.parse(text || '{}');
    offer = languages?.[appConfig.lang];
  } catch {
    // A text that cannot be read counts as none.
  }
  return { ...offer, list: asList(offer?.list) };
}
