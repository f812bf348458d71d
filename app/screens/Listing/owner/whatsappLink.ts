import { appConfig } from '@/app/core/config';
import type { ShownListing } from '@/app/domain';

/** Opens the conversation with a greeting, which is Arabic in both languages of the app. */
export function whatsappLink(chat: string, listing: ShownListing, categoryName = '') {
  const home = [categoryName, listing.address].filter(Boolean).join(' في ');
  const greeting = [
    'السلام عليكم',
    `أتواصل معك بخصوص إعلانكم على موقع ترفيك (${home})`,
    `${appConfig.appUrl}/ad/${listing.id}`,
  ].join('\n  ');
  return `${chat}?text=${encodeURIComponent(greeting)}`;
}
