import { AppLayout, FullWidthImage } from '@/app/components';
import { useAppRoute } from '@/app/core/navigation';
import { List } from '@/ui-kit';
import { getProjectFileUrl, getProjectTitle } from '../projectTexts';

export function ProjectGalleryScreen() {
  const { project } = useAppRoute<'ProjectGalleryScreen'>().params;
  return (
    <AppLayout headerText={getProjectTitle(project)}>
      <List
        data={project.imgs}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <FullWidthImage key={item} position={index + 1} source={getProjectFileUrl(item)} disableRounded />
        )}
      />
    </AppLayout>
  );
}
