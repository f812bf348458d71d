import { useQuery } from '@tanstack/react-query';
import BellOff from 'lucide-react-native/icons/bell-off';
import BellPlus from 'lucide-react-native/icons/bell-plus';
import { StyleSheet, View } from 'react-native';
import { fetchRelatedAds, followSimilarListings, unFollowSimilarListings } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { ListingScreenDivider, ListingSummary, ListingTitle } from '@/app/components/listing';
import { asList } from '@/app/core/helpers';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import type { ShownListing } from '@/app/domain';
import { addToFollowedSimilarListing, removeFromFollowedSimilarListing } from '@/app/state';
import { strings } from '@/app/texts';
import { Loader, TarvikButton } from '@/ui-kit';

function FollowButton({ listingId }: { listingId: number }) {
  const dispatch = useAppDispatch();
  const isFollowed = useAppSelector((state) => state.listing.followedSimilarListings.includes(listingId));

  const { submit, isPending } = useSubmit(['followSimilarListings', listingId], async () => {
    const send = isFollowed ? unFollowSimilarListings : followSimilarListings;
    const updateFollowed = isFollowed ? removeFromFollowedSimilarListing : addToFollowedSimilarListing;
    await send({ listing_id: listingId });
    dispatch(updateFollowed({ listingId }));
  });

  return (
    <TarvikButton
      title={strings(isFollowed ? 'unfollow' : 'follow')}
      color={isFollowed ? 'assistant' : 'primary'}
      icon={isFollowed ? BellOff : BellPlus}
      iconSize={20}
      loading={isPending}
      onPress={submit}
      containerStyle={styles.follow}
    />
  );
}

export function RelatedAd({ listing: { id } }: { listing: ShownListing }) {
  const { data: similar, isLoading } = useQuery({
    queryKey: ['fetchRelatedAds', id],
    queryFn: async () => asList(await fetchRelatedAds({ id })),
  });
  if (isLoading) return <Loader />;
  if (!similar?.length) return null;
  return (
    <View>
      <ListingScreenDivider />
      <View style={styles.header}>
        <ListingTitle>{strings('similar_ads')}</ListingTitle>
        <FollowButton listingId={id} />
      </View>
      {similar.map((listing) => (
        <ListingSummary key={listing.id} listing={listing} single listings={similar} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingEnd: 16,
  },
  follow: { paddingHorizontal: 14 },
});
