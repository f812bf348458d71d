import { appConfig } from '@/app/core/config';
import { asList, readJson } from '@/app/core/helpers';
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

type InBothLanguages<Part> = Partial<Record<string, Partial<Part>>> | null;

/** The service in the reader's language. */
export function readInfo(answer: Awaited<ReturnType<typeof getDescription>>): TitlingInfo {
  const { lang } = appConfig;
  const texts = readJson(answer?.description) as InBothLanguages<TitlingInfo>;
  const confirmation = readJson(answer?.confirmation) as InBothLanguages<TitlingInfo['confirmation']>;
  if (!answer || !texts?.[lang] || !confirmation?.[lang]) {
    throw new MissingResultError(strings('error_something_wrong'));
  }
  const { description = '', steps } = texts[lang];
  const { title = '', text = '' } = confirmation[lang];
  return {
    description,
    steps: asList(steps),
    confirmation: { title, text },
    fees: answer.fees,
    transactionType: answer.transaction_type,
  };
}
