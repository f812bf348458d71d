import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { enterText, tap } from '@/testing/userActions';
import { BuildingCostDetailsScreen } from './BuildingCostDetailsScreen';
import { BuildingCostScreen } from './BuildingCostScreen';

beforeEach(() => server.reset());

const calculate = () => tap('building_calculator_input_calculate');

test('opens the details with only the options that are switched on', async () => {
  const { opened } = await renderWithProviders(<BuildingCostScreen />, { route: 'BuildingCostScreen' });
  const flip = (name: 'building_calculator_input_roof_top' | 'building_calculator_input_basement') =>
    fireEvent.press(screen.getByRole('switch', { name: strings(name) }));
  for (const [area, message] of [
    ['199', strings('min :number', { number: 200 })],
    ['2501', strings('max :number', { number: 2500 })],
  ] as const) {
    await enterText('building_calculator_input_land_area', area);
    await calculate();
    await screen.findByText(message);
  }
  await enterText('building_calculator_input_land_area', '2500');
  await tap('building_calculator_input_floors_two', 'radio');
  flip('building_calculator_input_roof_top');
  await calculate();
  await tap('building_calculator_input_floors_one', 'radio');
  flip('building_calculator_input_basement');
  await calculate();
  await enterText('building_calculator_input_basement_area', '150');
  await calculate();
  await waitFor(() => expect(opened).toHaveLength(3));
  expect(opened.map(({ params }) => params)).toEqual([
    { land_area: 2500, floors_type: 'two_floors_with_roof', basement_area: null },
    { land_area: 2500, floors_type: 'one_floor', basement_area: 0 },
    { land_area: 2500, floors_type: 'one_floor', basement_area: 150 },
  ]);
});

test('reloads costs after a failure, and shows no upper floors for a house with one floor', async () => {
  await server.fail({ match: 'getBuildingCalculations', status: 500, once: true });
  await renderWithProviders(<BuildingCostDetailsScreen />, {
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
