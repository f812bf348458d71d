import { FormButtonsGroup, FormDropdown, FormNumberInput, required } from '@/app/components/form';
import { strings } from '@/app/texts';
import { EjarMultiFormLayout } from '../EjarMultiFormLayout';
import { AirConditioning, noAirConditioning } from '../fields/AirConditioning';
import { ContractAmount, LONGEST_COUNT } from '../fields/ContractAmount';
import { ContractDocument } from '../fields/ContractDocument';
import { ContractNotes } from '../fields/ContractNotes';
import { FieldRow } from '../fields/FieldRow';
import { createCommercialRentContract } from '../operations';
import { commercialPages, useEjarContractSubmit } from '../useContractPage';
import { writeCommercialContract } from '../writeContract';

const premises = [
  'shop',
  'exhibition',
  'office',
  'warehouse',
  'booth',
  'building',
  'tower',
  'apartment',
  'big_flat',
  'villa',
  'other',
] as const;

export function CommercialContractDetailsForm() {
  const page = useEjarContractSubmit({
    defaultValues: { ...noAirConditioning, finished: false, unit_floor: 1 },
    send: (fields) => createCommercialRentContract(writeCommercialContract(fields)),
    pages: commercialPages,
  });
  const { form } = page;

  return (
    <EjarMultiFormLayout page={page} title="ejar_details" currentPage={4}>
      <FieldRow alignItems="flex-end">
        <ContractDocument form={form} name="deed_image" label="ejar_contract_attach_deed_image" />
        <ContractDocument
          form={form}
          name="cr_image"
          label="ejar_contract_commercial_attach_commercial_registration"
        />
      </FieldRow>
      <FormDropdown
        form={form}
        name="commercial_property_type"
        title={strings('ejar_contract_property_type')}
        placeholder={strings('please_select')}
        items={premises.map((value) => ({
          value,
          label: strings(`ejar_contract_commercial_unit_type_${value}`),
        }))}
        check={required}
      />
      <ContractAmount
        form={form}
        name="area"
        title="ejar_contract_commercial_unite_area"
        valueLabel={strings('m2')}
      />
      <ContractAmount
        form={form}
        name="front_length"
        title="ejar_contract_commercial_front_length"
        valueLabel={strings('m')}
      />
      <FormButtonsGroup
        form={form}
        name="finished"
        title={strings('ejar_contract_commercial_finished')}
        items={[
          { value: false, label: strings('ejar_contract_commercial_finished_no') },
          { value: true, label: strings('ejar_contract_commercial_finished_yes') },
        ]}
      />
      <FormNumberInput
        form={form}
        name="unit_floor"
        title={strings('ejar_contract_commercial_unit_floor')}
        minValue={1}
        maxValue={3}
      />
      <ContractAmount
        form={form}
        name="unit_number"
        title="ejar_contract_unit_number"
        valueLabel=""
        maxLength={LONGEST_COUNT}
      />
      <AirConditioning form={form} />
      <ContractNotes form={form} />
    </EjarMultiFormLayout>
  );
}
