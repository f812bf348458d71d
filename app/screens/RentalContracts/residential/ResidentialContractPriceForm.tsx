import { wallClock } from '@/platform/clock';
import { EjarMultiFormLayout } from '../EjarMultiFormLayout';
import { ContractAmount } from '../fields/ContractAmount';
import { PaymentTerms } from '../fields/PaymentTerms';
import { UtilityCharge } from '../fields/UtilityCharge';
import { useContractPage } from '../useContractPage';

export function ResidentialContractPriceForm() {
  const page = useContractPage('ResidentialContractDetailsFirstForm', {
    contract_starting_date: wallClock(),
  });
  const { form } = page;

  return (
    <EjarMultiFormLayout page={page} title="ejar_ejar" currentPage={2}>
      <PaymentTerms form={form} />
      <ContractAmount form={form} name="fine_cost" title="ejar_contract_fine_cost" />
      <ContractAmount form={form} name="insurance_cost" title="ejar_contract_insurance_cost" />
      <UtilityCharge form={form} name="water" />
      <UtilityCharge form={form} name="electricity" />
    </EjarMultiFormLayout>
  );
}
