import { StyleSheet, View } from 'react-native';
import { logUserAction } from '@/app/core/analytics';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { BaseTarvikPressable } from '@/ui-kit';
import { ImageDescription } from './ImageDescription';
import { ListingPhoto } from './ListingPhoto';

interface ListingMediaItemProps {
  image: { image: string; description: string };
  listing: ShownListing;
}

export function ListingMediaItem({ image, listing }: ListingMediaItemProps) {
  const { navigate } = useAppNavigation();
  return (
    <BaseTarvikPressable
      accessibilityLabel={image.description || strings('listing_media')}
      onPress={() => {
        logUserAction('click_interaction', { target: 'view_media' });
        navigate('GalleryScreen', { listing });
      }}
    >
      <ListingPhoto image={image.image} />
      <View style={styles.caption} pointerEvents="none">
        <ImageDescription description={image.description} />
      </View>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({ caption: { position: 'absolute', bottom: 0, start: 0, end: 0 } });
