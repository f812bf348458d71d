import HardHat from 'lucide-react-native/icons/hard-hat';
import { GeneralTable } from '@/app/components/GeneralTable';
import { formatRiyals, numberWithCommas } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { FinishingCostsTable } from './FinishingCostsTable';
import type { BuildingCosts, HouseSpecs } from './operations';

const floors = {
  one_floor: 'building_calculator_input_floors_one',
  two_floors: 'building_calculator_input_floors_two',
  two_floors_with_roof: 'building_calculator_input_floors_two_with_roof',
} as const;

const formatSquareMeters = (area: string | number) => `${area} ${strings('m2')}`;
const formatArea = (value?: number | null) => formatSquareMeters(numberWithCommas(value ?? 0));

interface CostTablesProps {
  house: HouseSpecs;
  costs: BuildingCosts;
}

export function CostTables({ house, costs }: CostTablesProps) {
  const hasUpperFloor = house.floors_type !== 'one_floor';
  return (
    <>
      <GeneralTable
        title="entered_information"
        rows={[
          ['building_calculator_input_land_area', formatSquareMeters(house.land_area)],
          ['building_calculator_input_floors_number', strings(floors[house.floors_type])],
          [
            'building_calculator_input_basement_area',
            Boolean(house.basement_area) && formatSquareMeters(house.basement_area ?? 0),
          ],
        ]}
      />
      <GeneralTable
        title="building_calculator_areas"
        valueColor={colors.BLUE_07}
        rows={[
          ['building_calculator_input_land_area', formatArea(house.land_area)],
          ['building_calculator_ground_floor', formatArea(costs.ground_floor_area)],
          ['building_calculator_first_floor', hasUpperFloor && formatArea(costs.first_floor_area)],
          ['building_calculator_roof_top', hasUpperFloor && formatArea(costs.roof_floor_area)],
          ['building_calculator_fence', formatArea(costs.fence)],
          ['building_calculator_water_tank', formatArea(costs.water_tank)],
          ['building_calculator_drainage_tank', formatArea(costs.drainage_tank)],
          ['building_calculator_swimming_pool', formatArea(costs.swimming_pool)],
          ['building_calculator_surface_area', formatArea(costs.surface_area)],
        ]}
      />
      <GeneralTable
        title="building_calculator_costs"
        illustration={<HardHat width={40} height={40} color={colors.YELLOW_05} strokeWidth={1.5} />}
        valueColor={colors.PRIMARY_07}
        rows={[['building_calculator_structural_concrete', formatRiyals(costs.structural_concrete_cost)]]}
      />
      <FinishingCostsTable {...costs} />
      <TarvikText type="caption-1" color={colors.GRAY_05}>
        {strings('building_calculator_estimated_numbers')}
      </TarvikText>
    </>
  );
}
