import { AppLayout, FullWidthImage } from '@/app/components';
import { useAppRoute } from '@/app/core/navigation';
import { List } from '@/ui-kit';
import { projectFileUrl, titleOf } from '../projectTexts';

export function ProjectGalleryScreen() {
  const { project } = useAppRoute<'ProjectGalleryScreen'>().params;
  return (
    <AppLayout headerText={titleOf(project)}>
      <List
        data={project.imgs}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <FullWidthImage key={item} place={index + 1} source={projectFileUrl(item)} disableRounded />
        )}
      />
    </AppLayout>
  );
}
