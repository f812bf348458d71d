import type { RealEstatesProject } from '@/app/api/projects';
import type { RealEstateProjectDetails } from '../operations';

/** A unit's page reads the same of both. */
export type UnitProject = RealEstateProjectDetails | RealEstatesProject;
