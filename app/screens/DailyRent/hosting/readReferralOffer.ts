import { appConfig } from '@/app/core/config';
import { asList, readJson } from '@/app/core/helpers';

interface Offer {
  description?: string;
  bold_title?: string;
  list?: string[];
}

/** What the server says of an offer in the app's language; the text may be no JSON at all. */
export function readReferralOffer(text?: string | null) {
  const offer = (readJson(text) as Partial<Record<string, Offer>> | null)?.[appConfig.lang];
  return { ...offer, list: asList(offer?.list) };
}
