import { createRequiredCheck, type Form, FormButtonsGroup, FormTextInput } from '@/app/components/form';
import { useUser } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { TarvikTextInput } from '@/ui-kit';
import type { AgreementConfiguration, FirstRule } from '../configuration';
import { CommissionField } from './CommissionField';
import { PowerOfAttorneyFields } from './PowerOfAttorneyFields';
import type { Party } from './terms';

interface YourInformationProps {
  form: Form<Party>;
  configuration: AgreementConfiguration;
  rule: FirstRule;
  idNumber: string;
}

export const toRoleOptions = (roles: readonly string[] = []) =>
  roles.map((role) => ({ label: strings(role as TranslationKey), value: role }));

export function YourInformation({ form, configuration, rule, idNumber }: YourInformationProps) {
  const { user } = useUser();
  return (
    <>
      <TarvikTextInput title={strings('full_name')} value={user?.name ?? ''} editable={false} />
      <TarvikTextInput title={strings('id_number')} value={idNumber} editable={false} />
      <FormTextInput
        form={form}
        name="first_address"
        title={strings('address')}
        placeholder={strings('address')}
        check={createRequiredCheck('enter_address')}
      />
      <FormButtonsGroup
        form={form}
        name="first_type"
        title={`${strings('agent_verification_your_role')} :`}
        items={toRoleOptions(configuration.first_type_options)}
      />
      {rule.poa && <PowerOfAttorneyFields form={form} />}
      <CommissionField
        form={form}
        commission={rule.first_commission}
        message={strings('ejar_contract_error_required')}
      />
    </>
  );
}
