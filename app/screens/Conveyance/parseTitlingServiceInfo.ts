import { appConfig } from '@/app/core/config';
import { asList, parseJsonOrNull } from '@/app/core/helpers';
import { MissingResultError } from '@/app/core/request';
import { strings } from '@/app/texts';
import type { getDescription } from './operations';

export interface TitlingInfo {
  description: string;
  steps: string[];
  confirmation: { title: string; text: string };
  fees?: number | null;
  transactionType?: number | null;
}

type ByLanguage<Part> = Partial<Record<string, Partial<Part>>> | null;

/**
 * Parses the texts about the service that transfers a property's title to the buyer. Returns them in the
 * app's language, and throws if they are missing.
 */
export function parseTitlingServiceInfo(response: Awaited<ReturnType<typeof getDescription>>): TitlingInfo {
  const { lang } = appConfig;
  const texts = parseJsonOrNull(response?.description) as ByLanguage<TitlingInfo>;
  const confirmation = parseJsonOrNull(response?.confirmation) as ByLanguage<TitlingInfo['confirmation']>;
  if (!response || !texts?.[lang] || !confirmation?.[lang]) {
    throw new MissingResultError(strings('error_something_wrong'));
  }
  const { description = '', steps } = texts[lang];
  const { title = '', text = '' } = confirmation[lang];
  return {
    description,
    steps: asList(steps),
    confirmation: { title, text },
    fees: response.fees,
    transactionType: response.transaction_type,
  };
}
