import { FormButtonsGroup, FormTextInput } from '@/app/components/form';
import { strings } from '@/app/texts';
import { plainNumber } from '@/ui-kit';
import { EjarMultiFormLayout } from '../EjarMultiFormLayout';
import { AirConditioning, noAirConditioning } from '../fields/AirConditioning';
import { ContractNotes } from '../fields/ContractNotes';
import { createResidentialRentContract } from '../operations';
import { residentialPages, useEjarContractSubmit } from '../useContractPage';
import { writeResidentialContract } from '../writeContract';

const meters = ['water_meter_number', 'electricity_meter_number', 'gas_meter_number'] as const;

export function ResidentialContractDetailsSecondForm() {
  const page = useEjarContractSubmit({
    defaultValues: { ...noAirConditioning, kitchen: true, furnished: false, new_furnished: false },
    send: (fields) => createResidentialRentContract(writeResidentialContract(fields)),
    pages: residentialPages,
  });
  const { form } = page;

  const choice = (name: 'kitchen' | 'furnished' | 'new_furnished') => ({
    form,
    name,
    title: strings(`ejar_contract_${name}`),
    items: [
      { value: false, label: strings(`ejar_contract_${name}_no`) },
      { value: true, label: strings(`ejar_contract_${name}_yes`) },
    ],
  });
  return (
    <EjarMultiFormLayout page={page} title="ejar_details" currentPage={4}>
      <AirConditioning form={form} />
      <FormButtonsGroup {...choice('kitchen')} />
      <FormButtonsGroup {...choice('furnished')} />
      <FormButtonsGroup {...choice('new_furnished')} hidden={!form.watch('furnished')} />
      {meters.map((name) => (
        <FormTextInput
          key={name}
          form={form}
          name={name}
          title={strings(`ejar_contract_${name}`)}
          placeholder={strings(`ejar_contract_${name}_placeholder`)}
          read={plainNumber}
        />
      ))}
      <ContractNotes form={form} />
    </EjarMultiFormLayout>
  );
}
