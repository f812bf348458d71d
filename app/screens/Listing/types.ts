import type { RefObject } from 'react';
import type { ScrollView, View } from 'react-native';
import type { ListingFullDetails } from '@/app/api/listing';
import type { RequestState } from '@/app/components/lists';
import type { ShownListing } from '@/app/domain';

/** Props of every section of the listing screen. A section without content renders nothing. */
export interface ListingSectionProps {
  listing: ShownListing;
  /** Details that only the listing's manager can see. */
  listingDetails?: ListingFullDetails | null;
  isListingDetailsLoading: boolean;
  /** Undefined if the user may not see `listingDetails`. */
  refetchListingDetails?: () => Promise<unknown>;
  /**
   * State of the request for the listing's full data. Undefined after the user has swiped to another listing,
   * because that listing is shown with the data from the list.
   */
  request?: RequestState;
  isOwner: boolean;
  isDailyRentable: boolean;
  hideUnpublishedInfo: boolean;
  showHeader: boolean;
  /**
   * If true, the screen loads and shows related listings. Becomes true when the user first scrolls to the
   * end, and stays true when the user swipes to another listing.
   */
  showRelatedAds: boolean;
  scrollViewRef: RefObject<ScrollView | null>;
  /** The section with the payment plans. `ListingMainDetails` has a link that scrolls to it. */
  paymentsRef: RefObject<View | null>;
}
