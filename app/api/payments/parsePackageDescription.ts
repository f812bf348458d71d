import { parseJsonOrNull } from '@/app/core/helpers';
import { createListParser, parseString } from '@/app/core/parsers';

type DescriptionByLanguage = Partial<Record<string, { title?: string; features?: string[] }>> | null;

/** Returns the title and the features of a package in the given language. `description` is JSON text. */
export function parsePackageDescription(description: string | null | undefined, language: string) {
  const content = (parseJsonOrNull(description) as DescriptionByLanguage)?.[language];
  return {
    title: parseString(content?.title) ?? '',
    features: createListParser(parseString)(content?.features) ?? [],
  };
}
