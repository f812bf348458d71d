import { StyleSheet, View } from 'react-native';
import type { RealEstatesProject } from '@/app/api/projects';
import { TarvikImage } from '@/app/components';
import { ListingMarkerArrow } from '@/app/components/map';
import { appConfig } from '@/app/core/config';
import { getReadablePrice } from '@/app/domain';
import { colors, getSize, TarvikText } from '@/ui-kit';

interface ProjectMarkerProps {
  project: Pick<RealEstatesProject, 'title' | 'title_en' | 'marker_color'>;
}

export function BookableProjectMarker({ project }: ProjectMarkerProps) {
  const color = project.marker_color ?? colors.BLUE_10;
  return (
    <View style={styles.marker}>
      <View style={[styles.label, { backgroundColor: color, borderColor: color }]}>
        <TarvikText type="caption-2" color={colors.WHITE} textAlign="center">
          {appConfig.lang === 'ar' ? project.title : project.title_en}
        </TarvikText>
      </View>
      <ListingMarkerArrow backgroundColor={color} borderColor={color} />
    </View>
  );
}

interface PricedMarkerProps {
  project: ProjectMarkerProps['project'] & Pick<RealEstatesProject, 'icon' | 'starting_price'>;
  /** Shown instead of the project's lowest price. */
  text?: string;
}

export function ProjectMarker({ project, text }: PricedMarkerProps) {
  const color = project.marker_color ?? colors.GOLDEN_09;
  const price = text ?? (project.starting_price ? getReadablePrice(project.starting_price) : '');
  if (!price && !project.icon) return <BookableProjectMarker project={project} />;
  return (
    <View style={styles.marker}>
      <View style={[styles.box, { backgroundColor: color, borderColor: color }]}>
        {project.icon && (
          <TarvikImage
            source={{ uri: `${appConfig.s3Url}/projects/${project.icon}` }}
            style={styles.icon}
            resizeMode="contain"
          />
        )}
        <TarvikText
          color={colors.WHITE}
          textAlign="center"
          maxFontSizeMultiplier={1.2}
          customStyle={styles.price}
        >
          {price}
        </TarvikText>
      </View>
      <View style={[styles.tip, { borderTopColor: color }]} />
    </View>
  );
}

const box = getSize(70, 40);

const styles = StyleSheet.create({
  marker: { alignItems: 'center' },
  label: { paddingVertical: 2, paddingHorizontal: 6, borderRadius: 4, borderWidth: 0.5 },
  box: {
    minWidth: box.width,
    minHeight: box.height,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    borderWidth: 0.5,
  },
  icon: { width: box.width * 0.9, height: 25 },
  price: { fontSize: 10, lineHeight: 14 },
  tip: {
    width: 0,
    height: 0,
    marginTop: -0.5,
    borderWidth: 5,
    borderBottomWidth: 0,
    borderColor: 'transparent',
  },
});
