import type { RealEstateProjectDetails } from '../operations';

export type GalleryProject = Pick<
  RealEstateProjectDetails,
  'title' | 'title_en' | 'imgs' | 'preview_video' | 'virtual_tour'
>;
