import { memo, useMemo } from 'react';
import { MapMarker } from '@/app/components/map';
import { appConfig } from '@/app/core/config';
import { hasLocation } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { selectProjectsInForSaleMode } from '@/app/state';
import { getMultipleRandomProjects } from './getMultipleRandomProjects';
import { BookableProjectMarker, ProjectMarker } from './ProjectMarker';

const ON_TOP = 5;

export const BookableProjectMarkers = memo(function BookableProjectMarkers() {
  const { navigate } = useAppNavigation();
  const projects = useAppSelector(selectProjectsInForSaleMode);
  // Memoized, so that the random choice of projects doesn't change while the user looks at the map.
  const randomProjects = useMemo(
    () => getMultipleRandomProjects((projects ?? []).filter(hasLocation)),
    [projects],
  );

  return randomProjects.map((project) => (
    <MapMarker
      key={project.id}
      // The prefix keeps project ids apart from listing ids.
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
