import { type Animated, StyleSheet, View } from 'react-native';
import { TarvikImage } from '@/app/components';
import { MediaPager } from '@/app/components/listing';
import { logUserAction } from '@/app/core/analytics';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, getSize } from '@/ui-kit';
import type { RealEstateProjectDetails } from '../operations';
import { AllImagesButton } from '../parts/PictureOverlayButton';
import { ProjectBadges } from '../parts/ProjectBadges';
import { getProjectPictureUrl } from '../projectTexts';

interface ProjectPicturesProps {
  project: RealEstateProjectDetails;
  /** This component sets the value to the height of the pictures after layout. */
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
        // The height is 0 while another screen covers this screen.
        if (nativeEvent.layout.height) mediaHeight.setValue(nativeEvent.layout.height);
      }}
    >
      <MediaPager
        count={images.length}
        renderPage={(position) => (
          <BaseTarvikPressable
            accessibilityRole="button"
            accessibilityLabel={`${strings('images')} ${position + 1}`}
            onPress={openGallery}
          >
            <TarvikImage
              source={{ uri: getProjectPictureUrl(images[position] ?? '') }}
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

const pictureSize = getSize(360, 298);

const styles = StyleSheet.create({
  block: { height: pictureSize.height, backgroundColor: colors.GRAY_01 },
  picture: pictureSize,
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
