/*
 * Estimates floor areas and building costs from the land area and the number of floors. Each floor
 * is a share of the land, and their sum with the basement is the surface that all costs are
 * multiplied by.
 */
import type { FloorsType, Resolvers } from '@/contract/generated/server';

// Share of the land that each floor may cover.
const GROUND = 0.6;
const FIRST = 0.65;
const ROOF: Record<FloorsType, number> = { one_floor: 0, two_floors: 0.07, two_floors_with_roof: 0.3 };

// Costs in riyals per square meter.
const CONCRETE = 820;
const FINISHING = [780, 1150, 1700];
const TURNKEY = [1750, 2200, 2900];

const FENCE_HEIGHT = 3;

export const homePlans: Resolvers = {
  HomePlansQueries: {
    buildingCalculator: (_, { land_area, floors_type, basement_area }) => {
      const part = (share: number) => Math.round(land_area * share);
      const ground = part(GROUND);
      const first = floors_type === 'one_floor' ? 0 : part(FIRST);
      const roof = part(ROOF[floors_type]);
      // For 400 m² and `two_floors` without a basement: 240 + 260 + 28 = 528 m², so the concrete
      // costs 432,960 riyals.
      const surface = ground + first + roof + (basement_area ?? 0);
      const costs = (prices: number[]) => prices.map((price) => Math.round(surface * price));
      // The fence is an area that assumes a square plot: 400 m² has 20 m sides, so 4 * 20 * 3 =
      // 240 m².
      return {
        ground_floor_area: ground,
        first_floor_area: first,
        roof_floor_area: roof,
        surface_area: surface,
        swimming_pool: part(0.06),
        fence: Math.round(4 * Math.sqrt(land_area) * FENCE_HEIGHT),
        water_tank: part(0.03),
        drainage_tank: part(0.04),
        structural_concrete_cost: Math.round(surface * CONCRETE),
        finishing_costs: costs(FINISHING),
        turnkey_costs: costs(TURNKEY),
      };
    },
  },
};
