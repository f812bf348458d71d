/*
 * Shows the step of a commercial contract with the start date, payment terms, deposit, day counts
 * and utility charges. Its inputs share one form, and the step leads to the details form.
 */
import { FormAmountInput, required } from '@/app/components/form';
import { strings } from '@/app/texts';
import { localTimeAsUtc } from '@/platform/clock';
import { EjarMultiFormLayout } from '../EjarMultiFormLayout';
import { ContractAmountInput, MAX_COUNT_DIGITS } from '../fields/ContractAmountInput';
import { PaymentTermsFields } from '../fields/PaymentTermsFields';
import { UtilityChargeFields } from '../fields/UtilityChargeFields';
import { useContractStep } from '../useContractStep';

export function CommercialContractPriceForm() {
  // Dates are kept as local clock time written as UTC. With a plain timestamp, 01:30 on 30
  // December in a zone three hours ahead would be 22:30 on the 29th in UTC and show the wrong day.
  const step = useContractStep('CommercialContractDetailsForm', { contract_starting_date: localTimeAsUtc() });
  const { form } = step;

  // The names starting_days and ending_days serve both as form fields and as the ends of their
  // translation keys.
  return (
    <EjarMultiFormLayout step={step} title="ejar_ejar" currentPage={2}>
      <PaymentTermsFields form={form} />
      <ContractAmountInput
        form={form}
        name="deposit_amount"
        title="ejar_contract_commercial_deposit_amount"
      />
      {(['starting_days', 'ending_days'] as const).map((name) => (
        <FormAmountInput
          key={name}
          form={form}
          name={name}
          title={strings(`ejar_contract_commercial_${name}`)}
          placeholder={strings(`ejar_contract_commercial_${name}`)}
          maxLength={MAX_COUNT_DIGITS}
          check={required}
        />
      ))}
      <UtilityChargeFields form={form} name="water" />
      <UtilityChargeFields form={form} name="electricity" />
    </EjarMultiFormLayout>
  );
}
