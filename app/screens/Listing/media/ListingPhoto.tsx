import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import home from '@/app/assets/home.png';
import { TarvikImage, useDelayedTrue } from '@/app/components';
import { getFullPictureUrl, getSmallPictureUrl } from '@/app/components/listing';
import { colors, Loader } from '@/ui-kit';
import { mediaStyles } from './styles';

// Milliseconds before a loader appears over a photo that is still loading.
const LOADER_DELAY = 300;

/** Shows the small version of a photo until the full version has loaded. */
export function ListingPhoto({ image }: { image: string }) {
  const [isLoading, setIsLoading] = useState(true);
  const isSlow = useDelayedTrue(isLoading, LOADER_DELAY);
  return (
    <View style={mediaStyles.page} pointerEvents="none">
      <Image source={home} style={mediaStyles.home} resizeMode="contain" />
      <TarvikImage
        source={{ uri: getSmallPictureUrl(image) }}
        style={StyleSheet.absoluteFill}
        resizeMode="cover"
      />
      {isSlow && <Loader overlay color={colors.WHITE} />}
      <TarvikImage
        source={{ uri: getFullPictureUrl(image) }}
        style={StyleSheet.absoluteFill}
        resizeMode="cover"
        onLoadEnd={() => setIsLoading(false)}
        // Android doesn't call `onLoadEnd` for a photo that fails to load.
        onError={() => setIsLoading(false)}
      />
    </View>
  );
}
