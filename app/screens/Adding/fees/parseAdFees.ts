import { readJson } from '@/app/core/helpers';
import { aNumber, aText, listOf, recordWith } from '@/app/core/shapes';

interface Fee {
  value: number;
  description?: Partial<Record<string, { title?: string }>>;
}

interface Agreement {
  fees: Fee[];
  notes?: Partial<Record<string, string[]>>;
}

const anAgreement = recordWith<Agreement>({ fees: listOf(recordWith<Fee>({ value: aNumber })) });
const someNotes = listOf(aText);

/** What an ad costs, in one language; nothing when the server's text is of another kind. */
export function parseAdFees(text: string | null | undefined, language: string) {
  const agreement = anAgreement(readJson(text));
  if (!agreement) return null;
  return {
    fees: agreement.fees.map(({ value, description }) => ({
      value,
      title: aText(description?.[language]?.title) ?? '',
    })),
    notes: someNotes(agreement.notes?.[language]) ?? [],
  };
}
