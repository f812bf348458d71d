import { FormAmountInput, required } from '@/app/components/form';
import { strings } from '@/app/texts';
import { wallClock } from '@/platform/clock';
import { EjarMultiFormLayout } from '../EjarMultiFormLayout';
import { ContractAmount, LONGEST_COUNT } from '../fields/ContractAmount';
import { PaymentTerms } from '../fields/PaymentTerms';
import { UtilityCharge } from '../fields/UtilityCharge';
import { useContractPage } from '../useContractPage';

export function CommercialContractPriceForm() {
  const page = useContractPage('CommercialContractDetailsForm', { contract_starting_date: wallClock() });
  const { form } = page;

  return (
    <EjarMultiFormLayout page={page} title="ejar_ejar" currentPage={2}>
      <PaymentTerms form={form} />
      <ContractAmount form={form} name="deposit_amount" title="ejar_contract_commercial_deposit_amount" />
      {(['starting_days', 'ending_days'] as const).map((name) => (
        <FormAmountInput
          key={name}
          form={form}
          name={name}
          title={strings(`ejar_contract_commercial_${name}`)}
          placeholder={strings(`ejar_contract_commercial_${name}`)}
          maxLength={LONGEST_COUNT}
          check={required}
        />
      ))}
      <UtilityCharge form={form} name="water" />
      <UtilityCharge form={form} name="electricity" />
    </EjarMultiFormLayout>
  );
}
