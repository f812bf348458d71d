import { StyleSheet, View } from 'react-native';
import { AnimatedScrollView, AppLayout, SubmitButton } from '@/app/components';
import { ListingHeader, ListingScreenDivider, useListingAnimations } from '@/app/components/listing';
import { useAppRoute } from '@/app/core/navigation';
import { castInputToGraphQLTypes, type ShownListing } from '@/app/domain';
import {
  InstallmentPaymentsSection,
  ListingDescription,
  ListingDetails,
  ListingLocationMap,
  ListingMainDetails,
  ListingMedia,
} from '@/app/screens/Listing';
import { strings } from '@/app/texts';
import { useCreateListing } from './useCreateListing';

/** Shows a new listing as other users will see it, with a button to publish it. */
export function ListingPreviewScreen() {
  const { listing: draft } = useAppRoute<'ListingPreviewScreen'>().params;
  const { createList, isLoading } = useCreateListing();
  const { scrollHandler, y, mediaHeight } = useListingAnimations();
  const listing = castInputToGraphQLTypes({ ...draft }) as unknown as ShownListing;

  return (
    <AppLayout headerText={strings('publish_now')}>
      <View style={styles.page}>
        <ListingHeader
          listing={listing}
          isPreview
          isOwner={false}
          showHeader={false}
          y={y}
          mediaHeight={mediaHeight}
        />
        <AnimatedScrollView onScroll={scrollHandler} scrollEventThrottle={16}>
          <ListingMedia listing={listing} isOwner={false} mediaHeight={mediaHeight} />
          <ListingMainDetails listing={listing} isOwner={false} isPreview />
          <ListingScreenDivider />
          <ListingDetails listing={listing} />
          {listing.content ? <ListingDescription content={listing.content} /> : null}
          <InstallmentPaymentsSection listing={listing} />
          <ListingScreenDivider />
          <ListingLocationMap listing={listing} />
        </AnimatedScrollView>
      </View>
      <SubmitButton title={strings('publish_now')} loading={isLoading} onPress={() => createList(draft)} />
    </AppLayout>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
