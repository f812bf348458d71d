import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { enter, tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { BuildingCostDetailsScreen } from './BuildingCostDetailsScreen';
import { BuildingCostScreen } from './BuildingCostScreen';

beforeEach(() => server.reset());

const calculate = () => tap('building_calculator_input_calculate');

test('a house is described by what is switched on for it', async () => {
  const { opened } = await draw(<BuildingCostScreen />, { route: 'BuildingCostScreen' });
  const flip = (name: 'building_calculator_input_roof_top' | 'building_calculator_input_basement') =>
    fireEvent.press(screen.getByRole('switch', { name: strings(name) }));
  for (const [area, message] of [
    ['199', strings('min :number', { number: 200 })],
    ['2501', strings('max :number', { number: 2500 })],
  ] as const) {
    await enter('building_calculator_input_land_area', area);
    await calculate();
    await screen.findByText(message);
  }
  await enter('building_calculator_input_land_area', '2500');
  await tap('building_calculator_input_floors_two', 'radio');
  flip('building_calculator_input_roof_top');
  await calculate();
  await tap('building_calculator_input_floors_one', 'radio');
  flip('building_calculator_input_basement');
  await calculate();
  await enter('building_calculator_input_basement_area', '150');
  await calculate();
  await waitFor(() => expect(opened).toHaveLength(3));
  expect(opened.map(({ params }) => params)).toEqual([
    { land_area: 2500, floors_type: 'two_floors_with_roof', basement_area: null },
    { land_area: 2500, floors_type: 'one_floor', basement_area: 0 },
    { land_area: 2500, floors_type: 'one_floor', basement_area: 150 },
  ]);
});

test('costs that did not come can be asked for again; one floor has nothing above it', async () => {
  await server.fail({ match: 'getBuildingCalculations', status: 500, once: true });
  await draw(<BuildingCostDetailsScreen />, {
    route: 'BuildingCostDetailsScreen',
    params: { land_area: 2500, floors_type: 'one_floor', basement_area: 0 },
  });
  await tap('retry');
  await screen.findByText(strings('building_calculator_surface_area'));
  expect(screen.getByText(`2500 ${strings('m2')}`)).toBeOnTheScreen();
  expect(screen.getByText(`2,500 ${strings('m2')}`)).toBeOnTheScreen();
  for (const missing of ['first_floor', 'roof_top', 'input_basement_area'] as const) {
    expect(screen.queryByText(strings(`building_calculator_${missing}`))).toBeNull();
  }
});
