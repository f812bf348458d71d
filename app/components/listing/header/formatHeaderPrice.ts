import { formatRiyals, getPeriod, type ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';

export function formatHeaderPrice(listing: ShownListing, hideUnpublishedInfo: boolean) {
  if (hideUnpublishedInfo) return strings('unpublished');
  // Daily rentals have no fixed price. The price depends on the dates and is shown next to the dates.
  if (listing.daily_rentable || !listing.price) return '';
  return `${formatRiyals(listing.price)} ${getPeriod(listing)}`.trim();
}
