import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';
import type { ListingFullDetails } from '@/app/api/listing';
import type { ListRequest } from '@/app/components/lists';
import type { ShownListing } from '@/app/domain';

/** What every section of the page is given. A section that has nothing to say draws nothing. */
export interface ListingSectionProps {
  listing: ShownListing;
  /** What only the listing's manager gets to know. */
  listingDetails?: ListingFullDetails | null;
  isListingDetailsLoading: boolean;
  /** Missing where they are not for the user. */
  refetchListingDetails?: () => Promise<unknown>;
  /** How the full record stands, where it is asked for. */
  request?: ListRequest;
  isOwner: boolean;
  isDailyRentable: boolean;
  hideUnpublishedInfo: boolean;
  showHeader: boolean;
  /** The end of the page has been in sight. It stays true, also for the neighbours. */
  showRelatedAds: boolean;
  scrollViewRef: RefObject<ScrollView | null>;
}
