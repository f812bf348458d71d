import { parseJsonOrNull } from '@/app/core/helpers';
import { createListParser, createObjectParser, parseNumber, parseString } from '@/app/core/parsers';

interface Fee {
  value: number;
  description?: Partial<Record<string, { title?: string }>>;
}

interface Agreement {
  fees: Fee[];
  notes?: Partial<Record<string, string[]>>;
}

const parseAgreement = createObjectParser<Agreement>({
  fees: createListParser(createObjectParser<Fee>({ value: parseNumber })),
});
const parseNotes = createListParser(parseString);

/**
 * Parses the ad fees and notes in the given language. Returns null if the server's text has an unexpected
 * format.
 */
export function parseAdFees(text: string | null | undefined, language: string) {
  const agreement = parseAgreement(parseJsonOrNull(text));
  if (!agreement) return null;
  return {
    fees: agreement.fees.map(({ value, description }) => ({
      value,
      title: parseString(description?.[language]?.title) ?? '',
    })),
    notes: parseNotes(agreement.notes?.[language]) ?? [],
  };
}
