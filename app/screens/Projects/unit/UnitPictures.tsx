import View3d from 'lucide-react-native/icons/rotate-3d';
import { type Animated, StyleSheet, View } from 'react-native';
import { TarvikImage } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { getTourUrl, type ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { Carousel, colors, getSize } from '@/ui-kit';
import { AllImagesButton, PictureOverlayButton } from '../parts/PictureOverlayButton';
import { getProjectPictureUrl } from '../projectTexts';
import type { UnitProject } from './types';

interface PictureCarouselProps {
  names?: string[] | null;
  getUrl: (name: string) => string;
  /** Shows the whole picture without cropping, e.g. for floor plans. */
  isWhole?: boolean;
}

export const PictureCarousel = ({ names, getUrl, isWhole }: PictureCarouselProps) => (
  <Carousel
    locale={appConfig.lang}
    width={360}
    height={240}
    loop={(names?.length ?? 0) > 1}
    data={names ?? []}
    renderItem={({ item }) => (
      <TarvikImage
        source={{ uri: getUrl(item) }}
        style={isWhole ? styles.plan : styles.picture}
        resizeMode={isWhole ? 'contain' : 'cover'}
      />
    )}
  />
);

interface UnitPicturesProps {
  unit: ShownListing;
  project?: UnitProject;
  /** After layout, `UnitPictures` sets this value to the height of the pictures. */
  mediaHeight: Animated.Value;
}

export function UnitPictures({ unit, project, mediaHeight }: UnitPicturesProps) {
  const { navigate } = useAppNavigation();
  const tour = getTourUrl(project?.virtual_tour?.[0]?.link);
  return (
    <View
      style={styles.block}
      onLayout={({ nativeEvent }) => {
        if (nativeEvent.layout.height) mediaHeight.setValue(nativeEvent.layout.height);
      }}
    >
      <PictureCarousel names={unit.imgs} getUrl={getProjectPictureUrl} />
      <View style={styles.over} pointerEvents="box-none">
        <AllImagesButton onPress={() => navigate('GalleryScreen', { listing: unit })} />
        {tour && (
          <PictureOverlayButton icon={View3d} title={strings('virtual_tour')} onPress={() => openUrl(tour)} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: colors.GRAY_01 },
  picture: getSize(360, 240),
  plan: getSize(360, 220),
  over: { position: 'absolute', bottom: 50, start: 10, flexDirection: 'row', gap: 8 },
});
