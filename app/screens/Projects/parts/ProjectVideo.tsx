import { useIsFocused } from '@react-navigation/native';
import Play from 'lucide-react-native/icons/play';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TarvikImage } from '@/app/components';
import { strings } from '@/app/texts';
import { VideoPlayer } from '@/platform/video';
import { BaseTarvikPressable, colors, getSize, useIsTabVisible } from '@/ui-kit';
import type { ProjectMedia } from '../operations';
import { getProjectFileUrl } from '../projectTexts';

/** Shows the thumbnail of a video, and the player after a press. */
export function ProjectVideo({ video }: { video: ProjectMedia }) {
  const [isPlaying, setIsPlaying] = useState(false);
  const isShownTab = useIsTabVisible();
  const isSeen = useIsFocused() && isShownTab;

  if (isPlaying && video.link) {
    return <VideoPlayer uri={video.link} hidden={!isSeen} style={styles.place} />;
  }
  return (
    <BaseTarvikPressable
      accessibilityRole="button"
      accessibilityLabel={video.title || strings('videos')}
      onPress={() => setIsPlaying(true)}
      containerStyle={styles.place}
      style={styles.center}
    >
      <VideoThumbnail video={video} />
    </BaseTarvikPressable>
  );
}

export function VideoThumbnail({ video }: { video: ProjectMedia }) {
  return (
    <>
      {video.thumbnail ? (
        <TarvikImage
          source={{ uri: getProjectFileUrl(video.thumbnail) }}
          style={StyleSheet.absoluteFill}
          resizeMode="cover"
        />
      ) : null}
      <View style={styles.play} pointerEvents="none">
        <Play size={50} color={colors.WHITE} fill={colors.WHITE} />
      </View>
    </>
  );
}

export const projectVideoSize = getSize(360, 203);

const styles = StyleSheet.create({
  place: { ...projectVideoSize, backgroundColor: colors.GRAY_07 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  play: { opacity: 0.75 },
});
