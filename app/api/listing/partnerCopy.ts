import { apiRequest } from '@/app/core/request';
import { settings } from '@/app/core/settings';
import { getFromStorage, setInStorage } from '@/app/core/storage';

const STORAGE_KEY = 'listings-copied-to-suqro';
interface Copied {
  id: number;
}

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

const getCopied = () => getFromStorage<Copied[]>(STORAGE_KEY, []);

export async function addToCopiedToSuqro(listing: Copied) {
  setInStorage(STORAGE_KEY, [...(await getCopied()), listing]);
}

export const isCopiedToSuqro = async (listing: Copied) =>
  (await getCopied()).some(({ id }) => id === listing.id);
