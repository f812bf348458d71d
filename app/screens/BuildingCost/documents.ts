import type { Document } from '@/contract/document';

export const BUILDING_CALCULATOR = /* GraphQL */ `
query getBuildingCalculations($land_area: Float!, $floors_type: FloorsType!, $basement_area: Float) {
  HomePlans {
    buildingCalculator(land_area: $land_area, floors_type: $floors_type, basement_area: $basement_area) {
      ground_floor_area first_floor_area roof_floor_area surface_area
      swimming_pool fence water_tank drainage_tank
      structural_concrete_cost finishing_costs turnkey_costs
    }
  }
}` as Document<'BUILDING_CALCULATOR'>;
