import { type Form, FormButtonsGroup, FormDatePicker, required } from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { strings } from '@/app/texts';
import { EjarMultiFormLayout } from '../EjarMultiFormLayout';
import { PartyContactFields } from '../fields/PartyContactFields';
import { useContractStep } from '../useContractStep';
import type { ContractValues } from '../values';

const YEARS_25 = 788_923_800_000;

interface BirthDateProps {
  form: Form<ContractValues>;
  party: 'owner' | 'tenant';
}

const BirthDate = ({ form, party }: BirthDateProps) => (
  <FormDatePicker
    form={form}
    name={`ui_${party}_birth_date`}
    title={strings(party === 'owner' ? 'ejar_contract_lessor_birth_date' : 'ejar_contract_tenant_birth_date')}
    showHijriOption
    // Stores whether the date was picked in the Gregorian or the Hijri calendar. The checkbox beside the date
    // doesn't change the stored calendar, only how the date is shown.
    onCalendar={(calendar) => form.setValue(`${party}_birth_date_type`, calendar)}
    check={required}
  />
);

export function ResidentialContractPartiesForm() {
  const birthDate = appConfig.startedAt - YEARS_25;
  const step = useContractStep('ResidentialContractPriceForm', {
    owner_type: 'owner',
    owner_birth_date_type: 'gregorian',
    ui_owner_birth_date: birthDate,
    tenant_birth_date_type: 'gregorian',
    ui_tenant_birth_date: birthDate,
  });
  const { form } = step;

  return (
    <EjarMultiFormLayout step={step} title="ejar_parties" currentPage={1}>
      <FormButtonsGroup
        form={form}
        name="owner_type"
        title={strings('ejar_contract_lessor')}
        items={(['owner', 'agent'] as const).map((value) => ({
          value,
          label: strings(`ejar_contract_lessor_${value}`),
        }))}
      />
      <PartyContactFields form={form} party="owner" />
      <BirthDate form={form} party="owner" />
      <PartyContactFields form={form} party="tenant" />
      <BirthDate form={form} party="tenant" />
    </EjarMultiFormLayout>
  );
}
