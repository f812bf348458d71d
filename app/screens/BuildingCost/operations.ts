import { type Found, runQuery } from '@/app/api/graphql';
import type { Variables } from '@/contract/document';
import { BUILDING_CALCULATOR } from './documents';

export type House = Variables<'BUILDING_CALCULATOR'>;

export const getBuildingCalculations = (house: House) =>
  runQuery('open', BUILDING_CALCULATOR, ({ HomePlans }) => HomePlans.buildingCalculator, house);

export type BuildingCosts = Found<typeof getBuildingCalculations>;
