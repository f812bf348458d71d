import { type ApiResult, runQuery } from '@/app/api/graphql';
import type { Variables } from '@/contract/document';
import { BUILDING_CALCULATOR } from './documents';

export type HouseSpecs = Variables<'BUILDING_CALCULATOR'>;

export const getBuildingCalculations = (house: HouseSpecs) =>
  runQuery('open', BUILDING_CALCULATOR, ({ HomePlans }) => HomePlans.buildingCalculator, house);

export type BuildingCosts = ApiResult<typeof getBuildingCalculations>;
