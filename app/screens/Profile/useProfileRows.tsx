import House from 'lucide-react-native/icons/house';
import { type ReactElement, useCallback, useMemo } from 'react';
import { ListEnd, ListingSummary, ListNotice, MissingRows } from '@/app/components/listing';
import type { ElasticListing, Review } from '@/app/domain';
import { useCurrentLocation } from '@/app/state';
import { strings } from '@/app/texts';
import { MissingReviews } from './MissingReviews';
import { ReviewCard } from './ReviewCard';
import type { ListingKind } from './useListingCounts';
import { useUserListings } from './useUserListings';
import { useUserReviews } from './useUserReviews';

export interface ProfileRow {
  key: string;
  listing?: ElasticListing;
  review?: Review;
}

// What a tab puts into the list that both tabs share.
interface ProfileRows {
  rows: ProfileRow[];
  renderRow: (row: { item: ProfileRow }) => ReactElement | null;
  empty: ReactElement;
  end: ReactElement | null;
  loadMore: () => void;
}

export function useListingRows(userId: number, kind?: ListingKind): ProfileRows {
  const { listings, loadMore, request } = useUserListings(userId, kind);
  const { currentLocation } = useCurrentLocation();
  const position = useMemo(
    () => (currentLocation ? { latitude: currentLocation.lat, longitude: currentLocation.lng } : undefined),
    [currentLocation],
  );
  const isMissing = request.isFetching || request.isError || request.isPaused;

  return {
    rows: useMemo(() => listings.map((listing) => ({ key: `listing-${listing.id}`, listing })), [listings]),
    renderRow: useCallback(
      ({ item: { listing } }) =>
        listing ? (
          <ListingSummary listing={listing} single listings={listings} currentLocation={position} />
        ) : null,
      [listings, position],
    ),
    empty: isMissing ? (
      <MissingRows request={request} />
    ) : (
      <ListNotice icon={House} title={strings('error_no_ads_for_user')} />
    ),
    end: listings.length ? <ListEnd request={request} /> : null,
    loadMore: request.isError ? request.retry : loadMore,
  };
}

const renderReview: ProfileRows['renderRow'] = ({ item: { review } }) =>
  review ? <ReviewCard review={review} /> : null;

export function useReviewRows(userId: number): ProfileRows {
  const { reviews, loadMore, request } = useUserReviews(userId);
  return {
    rows: useMemo(() => reviews.map((review) => ({ key: `review-${review.review_id}`, review })), [reviews]),
    renderRow: renderReview,
    empty: <MissingReviews request={request} />,
    end: null,
    loadMore,
  };
}
