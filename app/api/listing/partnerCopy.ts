import { apiRequest } from '@/app/core/request';
import { settings } from '@/app/core/settings';
import { aNumber, listOf, recordWith } from '@/app/core/shapes';
import { getFromStorage, setInStorage, storageKey } from '@/app/core/storage';

interface Copied {
  id: number;
}
const KEY = storageKey('listings-copied-to-suqro', listOf(recordWith<Copied>({ id: aNumber })), []);

interface PartnerCopyResult {
  status: string;
  /** "not registered" when the partner knows no account with this phone number. */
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
  const reply = await apiRequest<Record<string, PartnerCopyResult | undefined> | null>({
    url: settings.partnerCopyUrl,
    body: { id: String(listingId), mobile: String(userPhone), password: settings.partnerPassword },
  });
  return reply?.[settings.partnerResultField] ?? null;
}

export async function addToCopiedToSuqro(listing: Copied) {
  setInStorage(KEY, [...(await getFromStorage(KEY)), listing]);
}

export const isCopiedToSuqro = async (listing: Copied) =>
  (await getFromStorage(KEY)).some(({ id }) => id === listing.id);
