import { localTimeAsUtc } from '@/platform/clock';
import { EjarMultiFormLayout } from '../EjarMultiFormLayout';
import { ContractAmountInput } from '../fields/ContractAmountInput';
import { PaymentTermsFields } from '../fields/PaymentTermsFields';
import { UtilityChargeFields } from '../fields/UtilityChargeFields';
import { useContractStep } from '../useContractStep';

export function ResidentialContractPriceForm() {
  const step = useContractStep('ResidentialContractDetailsFirstForm', {
    contract_starting_date: localTimeAsUtc(),
  });
  const { form } = step;

  return (
    <EjarMultiFormLayout step={step} title="ejar_ejar" currentPage={2}>
      <PaymentTermsFields form={form} />
      <ContractAmountInput form={form} name="fine_cost" title="ejar_contract_fine_cost" />
      <ContractAmountInput form={form} name="insurance_cost" title="ejar_contract_insurance_cost" />
      <UtilityChargeFields form={form} name="water" />
      <UtilityChargeFields form={form} name="electricity" />
    </EjarMultiFormLayout>
  );
}
