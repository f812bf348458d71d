import type { RealEstatesProject } from '@/app/api/projects';
import type { RealEstateProjectDetails } from '../operations';

/**
 * The project that a unit belongs to. Two queries load projects, with different fields. The screens of units
 * use only the fields that both queries load.
 */
export type UnitProject = RealEstateProjectDetails | RealEstatesProject;
