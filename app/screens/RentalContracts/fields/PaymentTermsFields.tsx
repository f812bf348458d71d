import { endOfNextYear, type Form, FormDatePicker, FormDropdown, required } from '@/app/components/form';
import { strings } from '@/app/texts';
import type { ContractValues } from '../values';
import { ContractAmountInput } from './ContractAmountInput';

const cycles = ['monthly', 'quarterly', 'semiannually', 'annually'] as const;

/** Fields for the start date, payment cycle, and yearly rent of residential and commercial contracts. */
export function PaymentTermsFields({ form }: { form: Form<ContractValues> }) {
  return (
    <>
      <FormDatePicker
        form={form}
        name="contract_starting_date"
        title={strings('ejar_contract_start_contract_date')}
        maxDate={endOfNextYear()}
        check={required}
      />
      <FormDropdown
        form={form}
        name="payment_cycle"
        title={strings('ejar_contract_payment_cycle')}
        placeholder={strings('please_select')}
        items={cycles.map((value) => ({ value, label: strings(`ejar_contract_payment_cycle_${value}`) }))}
        check={required}
      />
      <ContractAmountInput form={form} name="yearly_rent" title="ejar_contract_yearly_rent" />
    </>
  );
}
