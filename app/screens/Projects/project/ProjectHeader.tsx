import type { HeaderMotion } from '@/app/components/listing';
import { appConfig } from '@/app/core/config';
import type { RealEstateProjectDetails } from '../operations';
import { MediaHeader } from '../parts/MediaHeader';
import { titleOf } from '../projectTexts';

export const ProjectHeader = ({
  project,
  ...motion
}: HeaderMotion & { project: RealEstateProjectDetails }) => (
  <MediaHeader {...motion} title={titleOf(project)} linkToShare={`${appConfig.appUrl}/red/${project.id}`} />
);
