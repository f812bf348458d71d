import { FormButtonsGroup, FormTextInput } from '@/app/components/form';
import { strings } from '@/app/texts';
import { normalizeNumberInput } from '@/ui-kit';
import { buildResidentialContract } from '../buildContract';
import { EjarMultiFormLayout } from '../EjarMultiFormLayout';
import { AirConditioningFields, noAirConditioning } from '../fields/AirConditioningFields';
import { ContractNotesInput } from '../fields/ContractNotesInput';
import { createResidentialRentContract } from '../operations';
import { residentialContractScreens, useEjarContractSubmit } from '../useContractStep';

const meters = ['water_meter_number', 'electricity_meter_number', 'gas_meter_number'] as const;

export function ResidentialContractDetailsSecondForm() {
  const step = useEjarContractSubmit({
    defaultValues: { ...noAirConditioning, kitchen: true, furnished: false, new_furnished: false },
    sendContract: (fields) => createResidentialRentContract(buildResidentialContract(fields)),
    screens: residentialContractScreens,
  });
  const { form } = step;

  const getYesNoProps = (name: 'kitchen' | 'furnished' | 'new_furnished') => ({
    form,
    name,
    title: strings(`ejar_contract_${name}`),
    items: [
      { value: false, label: strings(`ejar_contract_${name}_no`) },
      { value: true, label: strings(`ejar_contract_${name}_yes`) },
    ],
  });
  return (
    <EjarMultiFormLayout step={step} title="ejar_details" currentPage={4}>
      <AirConditioningFields form={form} />
      <FormButtonsGroup {...getYesNoProps('kitchen')} />
      <FormButtonsGroup {...getYesNoProps('furnished')} />
      <FormButtonsGroup {...getYesNoProps('new_furnished')} hidden={!form.watch('furnished')} />
      {meters.map((name) => (
        <FormTextInput
          key={name}
          form={form}
          name={name}
          title={strings(`ejar_contract_${name}`)}
          placeholder={strings(`ejar_contract_${name}_placeholder`)}
          parse={normalizeNumberInput}
        />
      ))}
      <ContractNotesInput form={form} />
    </EjarMultiFormLayout>
  );
}
