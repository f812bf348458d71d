import { ask, type Found } from '@/app/api/ask';
import type { Variables } from '@/contract/document';
import { BUILDING_CALCULATOR } from './documents';

export type House = Variables<'BUILDING_CALCULATOR'>;

export const getBuildingCalculations = (house: House) =>
  ask('open', BUILDING_CALCULATOR, ({ HomePlans }) => HomePlans.buildingCalculator, house);

export type BuildingCosts = Found<typeof getBuildingCalculations>;
