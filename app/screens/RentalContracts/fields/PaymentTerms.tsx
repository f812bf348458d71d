import { endOfNextYear, type Form, FormDatePicker, FormDropdown, required } from '@/app/components/form';
import { strings } from '@/app/texts';
import type { ContractValues } from '../values';
import { ContractAmount } from './ContractAmount';

const cycles = ['monthly', 'quarterly', 'semiannually', 'annually'] as const;

/** What the price page of either contract begins with. */
export function PaymentTerms({ form }: { form: Form<ContractValues> }) {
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
      <ContractAmount form={form} name="yearly_rent" title="ejar_contract_yearly_rent" />
    </>
  );
}
