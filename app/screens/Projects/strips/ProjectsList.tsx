import { useState } from 'react';
import type { ProjectWithListings } from '@/app/api/projects';
import { appConfig } from '@/app/core/config';
import { asList } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import { HorizontalScrollRow } from './HorizontalScrollRow';
import { ProjectTile } from './ProjectTile';

const pickRandom = (names: string[]) => names[Math.floor(Math.random() * names.length)];

function ProjectBanner({ project }: { project: ProjectWithListings }) {
  const { navigate } = useAppNavigation();
  // Picks a random picture only once, so that the picture doesn't change with each render.
  const [image] = useState(() => pickRandom(asList(project.menu_images)));
  return (
    <ProjectTile
      project={project}
      picture={image && `${appConfig.s3Images}/webp/original/projects/${image}`}
      onPress={() => navigate('ProjectScreen', { project })}
    />
  );
}

/** Shows the projects that the listing search has returned. */
export function ProjectsList() {
  const projects = useAppSelector((state) => state.listing.projects);
  if (!projects.length) return null;
  return (
    <HorizontalScrollRow>
      {projects.map((project) => (
        <ProjectBanner key={`${project.id}-${asList(project.menu_images).join()}`} project={project} />
      ))}
    </HorizontalScrollRow>
  );
}
