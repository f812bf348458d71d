import { View } from 'react-native';
import { FullWidthImage } from '@/app/components';
import { List, spacing } from '@/ui-kit';
import type { ShownListing } from '../types';
import { getPictureUrl } from './addresses';
import { ImageDescription } from './ImageDescription';

export function GalleryImages({ listing }: { listing: ShownListing }) {
  return (
    <List
      data={listing.imgs}
      keyExtractor={(image) => image}
      renderItem={({ item: image, index }) => (
        <View style={spacing.mt2}>
          <ImageDescription description={listing.imgs_desc?.[index]} />
          <FullWidthImage source={getPictureUrl(image)} disableRounded />
        </View>
      )}
    />
  );
}
