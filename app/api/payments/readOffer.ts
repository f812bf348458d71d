import { readJson } from '@/app/core/helpers';
import { aText, listOf } from '@/app/core/shapes';

type Offers = Partial<Record<string, { title?: string; features?: string[] }>> | null;

/** What a package's description says in one language. */
export function readOffer(description: string | null | undefined, language: string) {
  const offer = (readJson(description) as Offers)?.[language];
  return { title: aText(offer?.title) ?? '', features: listOf(aText)(offer?.features) ?? [] };
}
