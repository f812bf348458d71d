import { type Animated, Image, StyleSheet, View } from 'react-native';
import home from '@/app/assets/home.png';
import { MediaPager } from '@/app/components/listing';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';
import { Counter } from './Counter';
import { ListingMediaItem } from './ListingMediaItem';
import { ListingVideo } from './ListingVideo';
import { MEDIA_HEIGHT, mediaStyles } from './styles';

interface ListingMediaProps {
  listing: ShownListing;
  isOwner: boolean;
  /** Animated value that is set to the measured height of the photos. */
  mediaHeight: Animated.Value;
}

function NoMedia({ listing, isOwner }: Pick<ListingMediaProps, 'listing' | 'isOwner'>) {
  const { navigate } = useAppNavigation();
  return (
    <View style={mediaStyles.page}>
      <Image source={home} style={mediaStyles.home} resizeMode="contain" />
      {isOwner && (
        <TarvikButton
          type="outline"
          title={strings('add_images')}
          onPress={() => navigate('EditListingScreen', { listing })}
        />
      )}
    </View>
  );
}

function Pages({ listing }: { listing: ShownListing }) {
  const images = listing.imgs ?? [];

  function renderItem(position: number) {
    const image = images[position];
    if (image) {
      const description = listing.imgs_desc?.[position] ?? '';
      return <ListingMediaItem key={image} image={{ image, description }} listing={listing} />;
    }
    const video = listing.videos?.[position];
    return (
      <ListingVideo
        key={video?.video}
        listing={listing}
        video={{ uri: video?.video, thumbnail: video?.thumbnail }}
        height={MEDIA_HEIGHT}
        openGalleryScreen
      />
    );
  }

  return <MediaPager count={images.length || (listing.videos?.length ?? 0)} renderPage={renderItem} />;
}

export function ListingMedia({ listing, isOwner, mediaHeight }: ListingMediaProps) {
  const hasMedia = Boolean(listing.imgs?.length || listing.videos?.length);
  return (
    <View
      style={styles.block}
      onLayout={({ nativeEvent }) => {
        // The height is 0 while another screen covers this screen.
        if (nativeEvent.layout.height) mediaHeight.setValue(nativeEvent.layout.height);
      }}
    >
      {hasMedia ? <Pages listing={listing} /> : <NoMedia listing={listing} isOwner={isOwner} />}
      <Counter listing={listing} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { height: MEDIA_HEIGHT } });
