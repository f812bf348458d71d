import { useState } from 'react';
import type { ProjectWithListings } from '@/app/api/projects';
import { appConfig } from '@/app/core/config';
import { asList } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { ProjectTile } from './ProjectTile';
import { Strip } from './Strip';

const pickOne = (names: string[]) => names[Math.floor(Math.random() * names.length)];

function ProjectBanner({ project }: { project: ProjectWithListings }) {
  const { navigate } = useAppNavigation();
  // Each new list shows another side of the project.
  const [image] = useState(() => pickOne(asList(project.menu_images)));
  return (
    <ProjectTile
      project={project}
      picture={image && `${appConfig.s3Images}/webp/original/projects/${image}`}
      onPress={() => navigate('ProjectScreen', { project })}
    />
  );
}

/** The projects that came with the listing search. */
export function ProjectsList() {
  const projects = useAppSelector((state) => state.listing.projects);
  if (!projects.length) return null;
  return (
    <Strip>
      {projects.map((project) => (
        <ProjectBanner key={`${project.id}-${asList(project.menu_images).join()}`} project={project} />
      ))}
    </Strip>
  );
}
