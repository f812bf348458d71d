import { appConfig } from '@/app/core/config';
import { asList, parseJsonOrNull } from '@/app/core/helpers';

interface Offer {
  description?: string;
  bold_title?: string;
  list?: string[];
}

/**
 * Parses a referral offer and returns its texts in the app's language. If the server's text isn't valid JSON,
 * returns an empty `list` and no other texts.
 */
export function parseReferralOffer(text?: string | null) {
  const offer = (parseJsonOrNull(text) as Partial<Record<string, Offer>> | null)?.[appConfig.lang];
  return { ...offer, list: asList(offer?.list) };
}
