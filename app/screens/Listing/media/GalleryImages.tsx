import { Image, View } from 'react-native';
import home from '@/app/assets/home.png';
import { FullWidthImage } from '@/app/components';
import { getFullPictureUrl, getSmallPictureUrl } from '@/app/components/listing';
import type { ShownListing } from '@/app/domain';
import { List, spacing } from '@/ui-kit';
import { ImageDescription } from './ImageDescription';
import { mediaStyles } from './styles';

export function GalleryImages({ listing }: { listing: ShownListing }) {
  if (!listing.imgs?.length) {
    return (
      <View style={mediaStyles.page}>
        <Image source={home} style={mediaStyles.home} resizeMode="contain" />
      </View>
    );
  }
  return (
    <List
      data={listing.imgs}
      keyExtractor={(image) => image}
      renderItem={({ item: image, index }) => (
        <View style={spacing.mt2}>
          <ImageDescription description={listing.imgs_desc?.[index]} />
          <FullWidthImage
            key={image}
            source={getFullPictureUrl(image)}
            position={index + 1}
            preview={getSmallPictureUrl(image)}
            disableRounded
          />
        </View>
      )}
    />
  );
}
