import {
  FormAmountInput,
  FormButtonsGroup,
  FormScreen,
  FormSwitch,
  required,
  useForm,
} from '@/app/components/form';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';

const LAND_AREA = { min: 200, max: 2500 };
const MAX_AREA_DIGITS = 4;

const getLandAreaError = (area = 0) =>
  (area > LAND_AREA.max && strings('max :number', { number: LAND_AREA.max })) ||
  (area < LAND_AREA.min && strings('min :number', { number: LAND_AREA.min }));

export function BuildingCostScreen() {
  const { navigate } = useAppNavigation();
  const form = useForm({
    key: 'buildingCost',
    defaultValues: {
      land_area: undefined as number | undefined,
      floors_type: 'one_floor' as 'one_floor' | 'two_floors',
      two_floors_with_roof: false,
      withBasement: false,
      basement_area: undefined as number | undefined,
    },
    submit: ({ land_area = 0, floors_type, two_floors_with_roof, withBasement, basement_area = 0 }) =>
      navigate('BuildingCostDetailsScreen', {
        land_area,
        floors_type: two_floors_with_roof ? 'two_floors_with_roof' : floors_type,
        basement_area: withBasement ? basement_area : null,
      }),
  });

  const [landArea, floors, hasBasement] = form.watch(['land_area', 'floors_type', 'withBasement']);
  const area = { form, prefixLabel: strings('m2'), localeIndependentLabel: true };
  return (
    <FormScreen
      form={form}
      title={strings('building_cost')}
      submitTitle={strings('building_calculator_input_calculate')}
      disabled={landArea === undefined}
      contentContainerStyle={{ padding: 16, gap: 14 }}
    >
      <FormAmountInput
        {...area}
        name="land_area"
        title={strings('building_calculator_input_land_area')}
        placeholder={strings('building_calculator_input_land_area')}
        maxLength={MAX_AREA_DIGITS}
        check={[required, getLandAreaError]}
      />
      <FormButtonsGroup
        form={form}
        name="floors_type"
        title={strings('building_calculator_input_floors_number')}
        items={[
          { label: strings('building_calculator_input_floors_one'), value: 'one_floor' },
          { label: strings('building_calculator_input_floors_two'), value: 'two_floors' },
        ]}
      />
      <FormSwitch
        form={form}
        name="two_floors_with_roof"
        title={strings('building_calculator_input_roof_top')}
        hidden={floors !== 'two_floors'}
      />
      <FormSwitch form={form} name="withBasement" title={strings('building_calculator_input_basement')} />
      <FormAmountInput
        {...area}
        name="basement_area"
        title={strings('building_calculator_input_basement_area')}
        placeholder={strings('building_calculator_input_basement_area')}
        hidden={!hasBasement}
      />
    </FormScreen>
  );
}
