import type { RealEstatesProject } from '@/app/api/projects';
import type { RealEstateProjectDetails } from '../operations';

/** A unit's page reads only fields that both records have. */
export type UnitProject = RealEstateProjectDetails | RealEstatesProject;
