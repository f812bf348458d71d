import {
  type Form,
  FormPhoneInput,
  FormTextInput,
  getMobileNumberError,
  getNationalIdError,
  required,
} from '@/app/components/form';
import { strings } from '@/app/texts';
import type { ContractValues } from '../values';
import { FieldRow } from './FieldRow';

const titles = {
  owner: { id: 'ejar_contract_lessor_id_number', phone: 'ejar_contract_commercial_lessor_phone' },
  tenant: { id: 'ejar_contract_tenant_id_number', phone: 'ejar_contract_commercial_tenant_phone' },
} as const;

interface PartyContactFieldsProps {
  form: Form<ContractValues>;
  party: 'owner' | 'tenant';
}

export function PartyContactFields({ form, party }: PartyContactFieldsProps) {
  const { id, phone } = titles[party];
  return (
    <FieldRow>
      <FormTextInput
        form={form}
        name={`${party}_id`}
        title={strings(id)}
        placeholder={strings(id)}
        keyboardType="number-pad"
        check={[required, getNationalIdError]}
      />
      <FormPhoneInput
        form={form}
        name={`${party}_phone`}
        title={strings(phone)}
        check={[required, getMobileNumberError]}
      />
    </FieldRow>
  );
}
