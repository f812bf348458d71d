import { type Animated, StyleSheet, View } from 'react-native';
import { TarvikImage } from '@/app/components';
import { MediaPager } from '@/app/components/listing';
import { logUserAction } from '@/app/core/analytics';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, getSize } from '@/ui-kit';
import type { RealEstateProjectDetails } from '../operations';
import { AllImagesButton } from '../parts/OverlayButton';
import { ProjectBadges } from '../parts/ProjectBadges';
import { projectPictureUrl } from '../projectTexts';

interface ProjectPicturesProps {
  project: RealEstateProjectDetails;
  /** Is told how high the block has become. */
  mediaHeight: Animated.Value;
}

export function ProjectPictures({ project, mediaHeight }: ProjectPicturesProps) {
  const { navigate } = useAppNavigation();
  const images = project.imgs ?? [];
  function openGallery() {
    logUserAction('click_interaction', { target: 'view_media' });
    navigate('BookableProjectGalleryScreen', { project });
  }

  return (
    <View
      style={styles.block}
      onLayout={({ nativeEvent }) => {
        // A covered page measures nothing.
        if (nativeEvent.layout.height) mediaHeight.setValue(nativeEvent.layout.height);
      }}
    >
      <MediaPager
        count={images.length}
        draw={(position) => (
          <BaseTarvikPressable
            accessibilityRole="button"
            accessibilityLabel={`${strings('images')} ${position + 1}`}
            onPress={openGallery}
          >
            <TarvikImage
              source={{ uri: projectPictureUrl(images[position] ?? '') }}
              style={styles.picture}
              resizeMode="cover"
            />
          </BaseTarvikPressable>
        )}
      />
      <View style={styles.over} pointerEvents="box-none">
        <AllImagesButton count={images.length} onPress={openGallery} />
        <ProjectBadges project={project} color={colors.BLUE_07} />
      </View>
    </View>
  );
}

const place = getSize(360, 298);

const styles = StyleSheet.create({
  block: { height: place.height, backgroundColor: colors.GRAY_01 },
  picture: place,
  over: {
    position: 'absolute',
    bottom: 34,
    start: 12,
    end: 12,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
