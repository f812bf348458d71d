/*
 * Shows the last step of a commercial contract, which asks for documents and details of the
 * property and then sends the contract. The inputs write into one form, which starts with defaults
 * for the controls that have a value from the start. On submit, the fields go through
 * buildCommercialContract to the API call. The hook also gets the list of commercial screens.
 */
import { FormButtonsGroup, FormDropdown, FormNumberInput, required } from '@/app/components/form';
import { strings } from '@/app/texts';
import { buildCommercialContract } from '../buildContract';
import { EjarMultiFormLayout } from '../EjarMultiFormLayout';
import { AirConditioningFields, noAirConditioning } from '../fields/AirConditioningFields';
import { ContractAmountInput, MAX_COUNT_DIGITS } from '../fields/ContractAmountInput';
import { ContractDocumentUpload } from '../fields/ContractDocumentUpload';
import { ContractNotesInput } from '../fields/ContractNotesInput';
import { FieldRow } from '../fields/FieldRow';
import { createCommercialRentContract } from '../operations';
import { commercialContractScreens, useEjarContractSubmit } from '../useContractStep';

/**
 * Each value is sent to the API and also ends its translation key: 'shop' is labelled by
 * 'ejar_contract_commercial_unit_type_shop'. A new value therefore needs a new text. The const
 * assertion keeps the exact strings, so that TypeScript can check those keys.
 */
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
  // These controls already show a value, so a user may leave them untouched. The defaults make
  // sure that the form holds what is shown: no air conditioners, not finished, and floor 1, the
  // lowest that the floor input allows.
  const step = useEjarContractSubmit({
    defaultValues: { ...noAirConditioning, finished: false, unit_floor: 1 },
    // Zero counts and finished: false are still sent, because buildCommercialContract drops empty
    // strings only.
    sendContract: (fields) => createCommercialRentContract(buildCommercialContract(fields)),
    screens: commercialContractScreens,
  });
  const { form } = step;

  // The unit number reuses the amount input, with an empty unit label and a shorter limit meant
  // for counts. The uploads are aligned at the bottom, so that they stay level if one label takes
  // more lines.
  return (
    <EjarMultiFormLayout step={step} title="ejar_details" currentPage={4}>
      <FieldRow alignItems="flex-end">
        <ContractDocumentUpload form={form} name="deed_image" label="ejar_contract_attach_deed_image" />
        <ContractDocumentUpload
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
      <ContractAmountInput
        form={form}
        name="area"
        title="ejar_contract_commercial_unite_area"
        valueLabel={strings('m2')}
      />
      <ContractAmountInput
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
      <ContractAmountInput
        form={form}
        name="unit_number"
        title="ejar_contract_unit_number"
        valueLabel=""
        maxLength={MAX_COUNT_DIGITS}
      />
      <AirConditioningFields form={form} />
      <ContractNotesInput form={form} />
    </EjarMultiFormLayout>
  );
}
