import { getPeriod, numberWithCommas } from '@/app/domain';
import { strings } from '@/app/texts';
import type { ShownListing } from '../types';

export function getHeaderPrice(listing: ShownListing, hideUnpublishedInfo: boolean) {
  if (hideUnpublishedInfo) return strings('unpublished');
  // Daily rent has no price of its own: it depends on the dates.
  if (!listing.price) return '';
  return `${numberWithCommas(listing.price)} ${strings('sar')} ${getPeriod(listing)}`.trim();
}
