import type { HeaderScroll } from '@/app/components/listing';
import { appConfig } from '@/app/core/config';
import type { DeveloperProfile } from '../operations';
import { MediaHeader } from '../parts/MediaHeader';

interface DeveloperScreenHeaderProps extends HeaderScroll {
  developer: DeveloperProfile;
  developerId: number;
}

export const DeveloperScreenHeader = ({ developer, developerId, ...motion }: DeveloperScreenHeaderProps) => (
  <MediaHeader
    {...motion}
    title={developer.name}
    linkToShare={`${appConfig.appUrl}/developer/${developerId}`}
  />
);
