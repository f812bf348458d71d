import { memo, useMemo } from 'react';
import { MapMarker } from '@/app/components/map';
import { appConfig } from '@/app/core/config';
import { hasPlace } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { projectsForSale } from '@/app/state';
import { getMultipleRandomProjects } from './getMultipleRandomProjects';
import { BookableProjectMarker, ProjectMarker } from './ProjectMarker';

const ON_TOP = 5;

export const BookableProjectMarkers = memo(function BookableProjectMarkers() {
  const { navigate } = useAppNavigation();
  const projects = useAppSelector(projectsForSale);
  // Every project gets its turn, but none comes or goes while the map is looked at.
  const chosen = useMemo(() => getMultipleRandomProjects((projects ?? []).filter(hasPlace)), [projects]);

  return chosen.map((project) => (
    <MapMarker
      key={project.id}
      // Listings have numbers of their own.
      id={`project-${project.id}`}
      marker={project}
      zIndex={ON_TOP}
      accessibilityLabel={appConfig.lang === 'ar' ? project.title : project.title_en}
      onPress={() => navigate('ProjectDetailScreen', { project })}
    >
      {project.marker_type === 'icon_marker' ? (
        <ProjectMarker project={project} />
      ) : (
        <BookableProjectMarker project={project} />
      )}
    </MapMarker>
  ));
});
