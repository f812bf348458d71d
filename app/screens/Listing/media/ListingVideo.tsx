import { useIsFocused } from '@react-navigation/native';
import Play from 'lucide-react-native/icons/play';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TarvikImage } from '@/app/components';
import { getVideoThumbnailUrl } from '@/app/components/listing';
import { logUserAction } from '@/app/core/analytics';
import { isListingRecentlyCreatedOrUpdated } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { VideoPlayer } from '@/platform/video';
import {
  BaseTarvikPressable,
  colors,
  Dimensions,
  Loader,
  toast,
  transparentColor,
  useIsTabVisible,
} from '@/ui-kit';
import { MEDIA_HEIGHT } from './styles';
import { useVideoAccess } from './useVideoAccess';

interface ListingVideoProps {
  listing?: ShownListing;
  /** `localPath` is the path on the device of a video that is not uploaded yet. */
  video: { uri?: string; thumbnail?: string | null; localPath?: string };
  containerStyle?: StyleProp<ViewStyle>;
  height?: number;
  /** If true, a press opens the gallery screen instead of playing the video. */
  openGalleryScreen?: boolean;
}

export function ListingVideo({
  listing,
  video,
  containerStyle,
  height,
  openGalleryScreen,
}: ListingVideoProps) {
  const { navigate } = useAppNavigation();
  const [isPlaying, setIsPlaying] = useState(false);
  const isShownTab = useIsTabVisible();
  const isVisible = useIsFocused() && isShownTab;
  const { videoUrl, getVideoUrl, isLoading } = useVideoAccess({
    uri: video.uri,
    listing,
    onSuccess: () => {
      logUserAction('video_start');
      setIsPlaying(true);
    },
  });
  const size = { width: Dimensions.deviceWidth, height: height ?? MEDIA_HEIGHT };
  const source = videoUrl ?? video.localPath;

  // Explains why a new video doesn't play: the server needs some minutes to process it.
  function explainFailure() {
    if (listing && isListingRecentlyCreatedOrUpdated(listing)) {
      toast({ type: 'info', body: strings('video_upload_take_some_time') });
    }
  }

  if (source) {
    return (
      <View style={[styles.player, size, containerStyle]}>
        <VideoPlayer
          uri={source}
          paused={!isPlaying}
          hidden={!isVisible}
          onError={explainFailure}
          style={StyleSheet.absoluteFill}
        />
      </View>
    );
  }
  if (!video.thumbnail) return null;

  function press() {
    if (!openGalleryScreen || !listing) return getVideoUrl();
    logUserAction('click_interaction', { target: 'view_media' });
    navigate('GalleryScreen', { listing, showVideoOnOpen: true });
  }

  return (
    <BaseTarvikPressable
      accessibilityRole="button"
      accessibilityLabel={strings('videos')}
      onPress={press}
      containerStyle={[styles.thumbnail, size]}
      style={styles.center}
    >
      <Loader overlay />
      <TarvikImage
        source={{ uri: getVideoThumbnailUrl(video.thumbnail) }}
        style={StyleSheet.absoluteFill}
        resizeMode={openGalleryScreen ? 'cover' : 'contain'}
        onError={explainFailure}
      />
      <View style={styles.play} pointerEvents="none">
        {isLoading ? (
          <Loader color={colors.WHITE} />
        ) : (
          <Play size={50} color={colors.WHITE} fill={colors.WHITE} />
        )}
      </View>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  player: { backgroundColor: colors.BLACK },
  thumbnail: { backgroundColor: colors.GRAY_01 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  play: {
    padding: 14,
    borderRadius: 50,
    opacity: 0.75,
    backgroundColor: transparentColor(colors.GRAY_09, 0.6),
  },
});
