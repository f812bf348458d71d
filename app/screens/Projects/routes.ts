import type { ProjectWithListings } from '@/app/api/projects';
import type { RouteDefinitions } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import type { GalleryProject } from './galleries/types';
import type { UnitProject } from './unit/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      BookableProjectsScreen: undefined;
      ProjectScreen: { project: ProjectWithListings };
      ProjectGalleryScreen: { project: Pick<ProjectWithListings, 'title' | 'title_en' | 'imgs'> };
      /** Requires either `projectId` or `project`. */
      ProjectDetailScreen: { projectId?: number; project?: { id: number } };
      BookableProjectGalleryScreen: {
        project: GalleryProject;
        tabType?: 'videos' | 'virtual_tour';
      };
      ProjectUnitListScreen: { project: UnitProject };
      DeveloperDetailScreen: { developerId?: number };
      ProjectUnitDetailScreen: {
        listing: ShownListing;
        /** Listings for the next and previous buttons. Some may not belong to a project. */
        listings?: ShownListing[];
        projectId?: number | null;
        project?: UnitProject;
      };
    }
  }
}

export const projectRoutes = {
  ProjectScreen: {
    about: ({ project }) => project,
    load: () => import('./older/ProjectScreen').then((module) => module.ProjectScreen),
  },
  ProjectGalleryScreen: {
    about: ({ project }) => project,
    load: () => import('./galleries/ProjectGalleryScreen').then((module) => module.ProjectGalleryScreen),
  },
  BookableProjectsScreen: {
    analyticsName: 'rep2_list',
    load: () => import('./list/BookableProjectsScreen').then((module) => module.BookableProjectsScreen),
  },
  ProjectDetailScreen: {
    analyticsName: 'rep_detail',
    about: ({ projectId, project }) => project?.id ?? projectId,
    opensScreenPerId: true,
    load: () => import('./project/ProjectDetailScreen').then((module) => module.ProjectDetailScreen),
  },
  BookableProjectGalleryScreen: {
    analyticsName: 'rep_media',
    about: ({ project }) => project,
    load: () =>
      import('./galleries/BookableProjectGalleryScreen').then(
        (module) => module.BookableProjectGalleryScreen,
      ),
  },
  ProjectUnitListScreen: {
    analyticsName: 'rep_unit_list',
    about: ({ project }) => project,
    load: () => import('./units/ProjectUnitListScreen').then((module) => module.ProjectUnitListScreen),
  },
  ProjectUnitDetailScreen: {
    about: ({ listing }) => listing,
    load: () => import('./unit/ProjectUnitDetailScreen').then((module) => module.ProjectUnitDetailScreen),
  },
  DeveloperDetailScreen: {
    analyticsName: 'rep_developer_profile',
    about: ({ developerId }) => developerId,
    opensScreenPerId: true,
    load: () => import('./developer/DeveloperDetailScreen').then((module) => module.DeveloperDetailScreen),
  },
} satisfies Partial<RouteDefinitions>;
