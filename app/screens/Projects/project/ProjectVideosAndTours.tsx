import FileText from 'lucide-react-native/icons/file-text';
import View3d from 'lucide-react-native/icons/rotate-3d';
import { StyleSheet, View } from 'react-native';
import { logUserAction } from '@/app/core/analytics';
import { openUrl } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { getTourUrl } from '@/app/domain';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, rounded, TarvikButton } from '@/ui-kit';
import type { RealEstateProjectDetails } from '../operations';
import { ProjectVideo, projectVideoSize, VideoThumbnail } from '../parts/ProjectVideo';
import { ScreenSection } from '../parts/ScreenSection';
import { getProjectFileUrl } from '../projectTexts';

interface ProjectProps {
  project: RealEstateProjectDetails;
}

// Plays a single video in place. Several videos open in the gallery.
function Videos({ project }: ProjectProps) {
  const { navigate } = useAppNavigation();
  const [first, ...others] = project.preview_video ?? [];
  if (!first?.thumbnail) return null;
  if (!others.length) return <ProjectVideo video={first} />;
  return (
    <BaseTarvikPressable
      accessibilityRole="button"
      accessibilityLabel={strings('videos')}
      containerStyle={styles.videos}
      style={styles.center}
      onPress={() => {
        logUserAction('click_interaction', { target: 'view_media' });
        navigate('BookableProjectGalleryScreen', { project, tabType: 'videos' });
      }}
    >
      <VideoThumbnail video={first} />
    </BaseTarvikPressable>
  );
}

export function ProjectVideosAndTours({ project }: ProjectProps) {
  const { navigate } = useAppNavigation();
  const { preview_video, virtual_tour: tours, introducing_document: brochure } = project;
  if (!preview_video?.length && !tours?.length && !brochure) return null;

  return (
    <ScreenSection title={strings('project_review')} isWide>
      <View style={styles.content}>
        <Videos project={project} />
        {brochure ? (
          <TarvikButton
            type="outline"
            color="secondary"
            icon={FileText}
            iconSize={20}
            title={strings('developer_profile')}
            containerStyle={styles.button}
            onPress={() => {
              logUserAction('click_interaction', { target: 'view_brochure' });
              navigate('PdfViewerScreen', {
                title: strings('project_profile'),
                uri: getProjectFileUrl(brochure),
              });
            }}
          />
        ) : null}
        {tours?.length ? (
          <TarvikButton
            type="outline"
            color="secondary"
            icon={View3d}
            iconSize={20}
            title={strings('virtual_tour')}
            containerStyle={styles.button}
            onPress={() => {
              if (tours.length === 1) openUrl(getTourUrl(tours[0]?.link));
              else navigate('BookableProjectGalleryScreen', { project, tabType: 'virtual_tour' });
            }}
          />
        ) : null}
      </View>
    </ScreenSection>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12 },
  videos: { ...projectVideoSize, backgroundColor: colors.GRAY_07, ...rounded.none },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  button: { marginHorizontal: 16 },
});
