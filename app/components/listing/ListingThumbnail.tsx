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
  // Stores the URL of a missing image instead of a boolean, because a list can reuse this component for
  // another listing.
  const [missingUri, setMissingUri] = useState<string>();
  return (
    <View style={[styles.box, style]}>
      {uri && uri !== missingUri ? (
        <TarvikImage
          source={{ uri }}
          style={StyleSheet.absoluteFill}
          resizeMode="cover"
          onError={() => {
            // If the device is offline, the image may still exist on the server.
            if (!isKnownOffline()) setMissingUri(uri);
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
    // Not `borderBottomEndRadius`: in Arabic, Android would round the other bottom corner.
    borderEndEndRadius: 12,
    overflow: 'hidden',
    backgroundColor: transparentColor(colors.GRAY_01, 0.6),
  },
  home: { width: 48, height: 48 },
});
