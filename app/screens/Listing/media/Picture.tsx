import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import home from '@/app/assets/home.png';
import { TarvikImage, useLasting } from '@/app/components';
import { getPictureUrl, getSmallPictureUrl } from '@/app/components/listing';
import { colors, Loader } from '@/ui-kit';
import { mediaStyles } from './styles';

// A picture that is there within this time needs no spinner.
const PATIENCE = 300;

/** The small variant first, the full one over it as soon as it has come. */
export function Picture({ image }: { image: string }) {
  const [isLoading, setIsLoading] = useState(true);
  const isSlow = useLasting(isLoading, PATIENCE);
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
        source={{ uri: getPictureUrl(image) }}
        style={StyleSheet.absoluteFill}
        resizeMode="cover"
        onLoadEnd={() => setIsLoading(false)}
      />
    </View>
  );
}
