import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { extendedDetailsQuery } from '@/app/components/listing';
import type { ShownListing } from '@/app/domain';
import { colors, Dimensions } from '@/ui-kit';
import { ListingMainDetails } from '../main/ListingMainDetails';
import { Picture } from '../media/Picture';
import { useIsHidden } from '../useListing';

// The listing that is shown loads first.
const HEAD_START = 600;

/** What a swipe uncovers: the top of the next page, loaded before it is asked for. */
export function NeighbourPreview({ side, listing }: { side: 'left' | 'right'; listing?: ShownListing }) {
  const [isDue, setIsDue] = useState(false);
  const isHidden = useIsHidden();
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), HEAD_START);
    return () => clearTimeout(timer);
  }, []);

  // Rows that came later would push the table down in front of the reader.
  const queryClient = useQueryClient();
  const id = listing?.id;
  useEffect(() => {
    if (isDue && id) queryClient.prefetchQuery(extendedDetailsQuery(id));
  }, [isDue, id, queryClient]);

  if (!listing || !isDue) return null;

  const image = listing.imgs?.[0];
  const translateX = side === 'left' ? -Dimensions.deviceWidth : Dimensions.deviceWidth;
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      pointerEvents="none"
      style={[styles.page, { transform: [{ translateX }] }]}
    >
      {image ? <Picture key={image} image={image} /> : null}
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
