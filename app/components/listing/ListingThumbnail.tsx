import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import home from '@/app/assets/home.png';
import type { ElasticListing } from '@/app/domain';
import { isKnownOffline } from '@/platform/network';
import { colors, transparentColor } from '@/ui-kit';
import { TarvikImage } from '../TarvikImage';
import { getSmallPictureUrl, getVideoThumbnailUrl } from './pictureUrls';

type Pictured = Partial<Pick<ElasticListing, 'imgs' | 'videos'>>;

function getThumbnailUrl({ imgs, videos }: Pictured) {
  if (imgs?.[0]) return getSmallPictureUrl(imgs[0]);
  const thumbnail = videos?.[0]?.thumbnail;
  return thumbnail ? getVideoThumbnailUrl(thumbnail) : undefined;
}

export function ListingThumbnail({ listing, style }: { listing: Pictured; style?: StyleProp<ViewStyle> }) {
  const uri = getThumbnailUrl(listing);
  // The address, for a list may give the row to another listing.
  const [missing, setMissing] = useState<string>();
  return (
    <View style={[styles.box, style]}>
      {uri && uri !== missing ? (
        <TarvikImage
          source={{ uri }}
          style={StyleSheet.absoluteFill}
          resizeMode="cover"
          onError={() => {
            // Without a connection the picture may well exist.
            if (!isKnownOffline()) setMissing(uri);
          }}
        />
      ) : (
        <Image source={home} style={styles.home} resizeMode="contain" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderTopEndRadius: 12,
    borderBottomEndRadius: 12,
    overflow: 'hidden',
    backgroundColor: transparentColor(colors.GRAY_01, 0.6),
  },
  home: { width: 48, height: 48 },
});
