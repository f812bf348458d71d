import { View } from 'react-native';
import { type Form, FormButtonsGroup, FormNumberInput, FormTextInput, required } from '@/app/components/form';
import { strings } from '@/app/texts';
import { normalizeNumberInput, TarvikFieldTitle } from '@/ui-kit';
import { EjarMultiFormLayout } from '../EjarMultiFormLayout';
import { ContractDocumentUpload } from '../fields/ContractDocumentUpload';
import { FieldRow } from '../fields/FieldRow';
import { useContractStep } from '../useContractStep';
import type { ContractValues } from '../values';

interface PartProps {
  form: Form<ContractValues>;
}

function BuildingAddress({ form }: PartProps) {
  const renderNumberInput = (name: 'building_number' | 'additional_number' | 'postal_code') => {
    const label = name === 'building_number' ? name : (`building_${name}` as const);
    const placeholder = strings(`ejar_contract_${label}`);
    return (
      <FormTextInput
        form={form}
        name={name}
        placeholder={placeholder}
        parse={normalizeNumberInput}
        check={required}
      />
    );
  };
  return (
    <View>
      <TarvikFieldTitle title={strings('ejar_contract_building_info')} />
      <View style={{ gap: 8 }}>
        <FieldRow>
          {renderNumberInput('building_number')}
          {renderNumberInput('additional_number')}
        </FieldRow>
        {renderNumberInput('postal_code')}
      </View>
    </View>
  );
}

interface OptionalCountProps extends PartProps {
  name: 'parking' | 'elevator';
  title: 'ejar_contract_parking_count' | 'ejar_contract_elevator';
  maxValue: number;
}

/** Asks whether the building has parking spaces or elevators, and how many. */
function OptionalCount({ form, name, title, maxValue }: OptionalCountProps) {
  return (
    <View style={{ gap: 8 }}>
      <FormButtonsGroup
        form={form}
        name={name}
        title={strings(title)}
        items={[
          { value: false, label: strings(`ejar_contract_${name}_no`) },
          { value: true, label: strings(`ejar_contract_${name}_yes`) },
        ]}
      />
      <FormNumberInput
        form={form}
        name={`${name}_count`}
        accessibilityLabel={strings(title)}
        minValue={1}
        maxValue={maxValue}
        hidden={!form.watch(name)}
      />
    </View>
  );
}

interface RoomsProps extends PartProps {
  name: 'rooms_count' | 'living_rooms_count' | 'wc_count';
  maxCount: number;
}

const Rooms = ({ form, name, maxCount }: RoomsProps) => (
  <FormButtonsGroup
    form={form}
    name={name}
    title={strings(`ejar_contract_${name}`)}
    items={Array.from({ length: maxCount }, (_, index) => ({ value: index + 1, label: String(index + 1) }))}
  />
);

export function ResidentialContractDetailsFirstForm() {
  const step = useContractStep('ResidentialContractDetailsSecondForm', {
    property_type: 'building',
    property_floors: 1,
    parking: false,
    parking_count: 1,
    elevator: false,
    elevator_count: 1,
    unit_floor: 1,
    unit_type: 'apartment',
    rooms_count: 1,
    living_rooms_count: 1,
    wc_count: 1,
  });
  const { form, fields } = step;

  return (
    <EjarMultiFormLayout step={step} title="ejar_details" currentPage={3}>
      <FieldRow alignItems="flex-end">
        <ContractDocumentUpload form={form} name="deed_image" label="ejar_contract_attach_deed_image" />
        {fields.owner_type === 'agent' && (
          <ContractDocumentUpload
            form={form}
            name="power_of_attorney_image"
            label="ejar_contract_attach_power_of_attorney"
          />
        )}
      </FieldRow>
      <BuildingAddress form={form} />
      <FormButtonsGroup
        form={form}
        name="property_type"
        title={strings('ejar_contract_property_type')}
        items={[
          { value: 'building', label: strings('ejar_contract_property_type_building') },
          { value: 'villa', label: strings('ejar_contract_unit_type_villa') },
        ]}
      />
      <FormNumberInput
        form={form}
        name="property_floors"
        title={strings('ejar_contract_property_floors')}
        minValue={1}
        maxValue={7}
      />
      <OptionalCount form={form} name="parking" title="ejar_contract_parking_count" maxValue={20} />
      <OptionalCount form={form} name="elevator" title="ejar_contract_elevator" maxValue={3} />
      <FormNumberInput
        form={form}
        name="unit_floor"
        title={strings('ejar_contract_unit_floor')}
        minValue={1}
        maxValue={3}
      />
      <FormButtonsGroup
        form={form}
        name="unit_type"
        title={strings('ejar_contract_unit_type')}
        items={(['apartment', 'villa', 'big_flat'] as const).map((value) => ({
          value,
          label: strings(`ejar_contract_unit_type_${value}`),
        }))}
      />
      <FormTextInput
        form={form}
        name="unit_number"
        title={strings('ejar_contract_unit_number')}
        placeholder={strings('ejar_contract_unit_number')}
        keyboardType="numeric"
        check={required}
      />
      <Rooms form={form} name="rooms_count" maxCount={5} />
      <Rooms form={form} name="living_rooms_count" maxCount={3} />
      <Rooms form={form} name="wc_count" maxCount={4} />
    </EjarMultiFormLayout>
  );
}
