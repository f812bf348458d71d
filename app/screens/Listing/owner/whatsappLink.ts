import { appConfig } from '@/app/core/config';
import type { ShownListing } from '@/app/domain';

/** Adds a greeting about the listing to a WhatsApp link. The greeting is always in Arabic. */
export function whatsappLink(chatUrl: string, listing: ShownListing, categoryName = '') {
  const home = [categoryName, listing.address].filter(Boolean).join(' في ');
  const greeting = [
    'السلام عليكم',
    `أتواصل معك بخصوص إعلانكم على موقع ترفيك (${home})`,
    `${appConfig.appUrl}/ad/${listing.id}`,
  ].join('\n  ');
  return `${chatUrl}?text=${encodeURIComponent(greeting)}`;
}
