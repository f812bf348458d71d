import type { HeaderScroll } from '@/app/components/listing';
import { appConfig } from '@/app/core/config';
import type { RealEstateProjectDetails } from '../operations';
import { MediaHeader } from '../parts/MediaHeader';
import { getProjectTitle } from '../projectTexts';

export const ProjectHeader = ({
  project,
  ...motion
}: HeaderScroll & { project: RealEstateProjectDetails }) => (
  <MediaHeader
    {...motion}
    title={getProjectTitle(project)}
    linkToShare={`${appConfig.appUrl}/red/${project.id}`}
  />
);
