import { getPeriod, inRiyals, type ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';

export function getHeaderPrice(listing: ShownListing, hideUnpublishedInfo: boolean) {
  if (hideUnpublishedInfo) return strings('unpublished');
  // Daily rent has no price of its own: it depends on the dates, and stands beside them.
  if (listing.daily_rentable || !listing.price) return '';
  return `${inRiyals(listing.price)} ${getPeriod(listing)}`.trim();
}
