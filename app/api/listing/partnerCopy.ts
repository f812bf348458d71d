import { createListParser, createObjectParser, parseNumber } from '@/app/core/parsers';
import { apiRequest } from '@/app/core/request';
import { settings } from '@/app/core/settings';
import { defineStorageKey, getFromStorage, setInStorage } from '@/app/core/storage';

interface CopiedListing {
  id: number;
}
const KEY = defineStorageKey(
  'listings-copied-to-suqro',
  createListParser(createObjectParser<CopiedListing>({ id: parseNumber })),
  [],
);

interface PartnerCopyResult {
  status: string;
  /** "not registered" if the partner's site has no account with the user's phone number. */
  message?: string;
}

/** Copies a listing to the partner's classifieds site. */
export async function copyToSuqro({
  userPhone,
  listingId,
}: {
  userPhone: string | number;
  listingId: number;
}) {
  if (!settings.partnerCopyUrl || !settings.partnerPassword) return null;
  const response = await apiRequest<Record<string, PartnerCopyResult | undefined> | null>({
    url: settings.partnerCopyUrl,
    body: { id: String(listingId), mobile: String(userPhone), password: settings.partnerPassword },
  });
  return response?.[settings.partnerResultField] ?? null;
}

export async function addToCopiedToSuqro(listing: CopiedListing) {
  setInStorage(KEY, [...(await getFromStorage(KEY)), listing]);
}

export const isCopiedToSuqro = async (listing: CopiedListing) =>
  (await getFromStorage(KEY)).some(({ id }) => id === listing.id);
