import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { extendedDetailsQuery } from '@/app/components/listing';
import type { ShownListing } from '@/app/domain';
import { colors, Dimensions } from '@/ui-kit';
import { ListingMainDetails } from '../main/ListingMainDetails';
import { ListingPhoto } from '../media/ListingPhoto';
import { useGetIsPriceAndLocationHidden } from '../useListing';

// Milliseconds before the preview loads, so that the visible listing loads first.
const LOADING_DELAY = 600;

/**
 * Shows the top of the next or previous listing while the user swipes. Loads the listing's data in advance.
 */
export function AdjacentListingPreview({
  side,
  listing,
}: {
  side: 'left' | 'right';
  listing?: ShownListing;
}) {
  const [canLoad, setCanLoad] = useState(false);
  const isHidden = useGetIsPriceAndLocationHidden();
  useEffect(() => {
    const timer = setTimeout(() => setCanLoad(true), LOADING_DELAY);
    return () => clearTimeout(timer);
  }, []);

  // Prefetch the extended details, so that they are ready when the user swipes to this listing. If they
  // arrive late, the listing's table shows them only after a press on "More Features".
  const queryClient = useQueryClient();
  const id = listing?.id;
  useEffect(() => {
    if (canLoad && id) queryClient.prefetchQuery(extendedDetailsQuery(id));
  }, [canLoad, id, queryClient]);

  if (!listing || !canLoad) return null;

  const image = listing.imgs?.[0];
  const translateX = side === 'left' ? -Dimensions.deviceWidth : Dimensions.deviceWidth;
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      pointerEvents="none"
      style={[styles.page, { transform: [{ translateX }] }]}
    >
      {image ? <ListingPhoto key={image} image={image} /> : null}
      <ListingMainDetails
        listing={listing}
        isOwner={false}
        hideUnpublishedInfo={isHidden(listing)}
        isPreview
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: colors.WHITE },
});
