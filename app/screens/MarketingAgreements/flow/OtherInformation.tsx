import {
  type Form,
  FormButtonsGroup,
  FormTextInput,
  getMobileNumberError,
  required as isMissing,
} from '@/app/components/form';
import { strings } from '@/app/texts';
import { TarvikText } from '@/ui-kit';
import type { FirstRule, SecondRule } from '../configuration';
import { CommissionField } from './CommissionField';
import { required } from './checks';
import { PowerOfAttorneyFields } from './PowerOfAttorneyFields';
import type { Party } from './terms';
import { toRoleOptions } from './YourInformation';

interface OtherInformationProps {
  form: Form<Party>;
  rules: { first: FirstRule; second: SecondRule };
  /** Text with an example of the commission amounts. */
  example?: string | null;
}

const durations = [1, 2, 3, 6, 12].map((months) => ({ label: String(months), value: months }));

export function OtherInformation({ form, rules: { first, second }, example }: OtherInformationProps) {
  return (
    <>
      <FormButtonsGroup
        form={form}
        name="second_type"
        title={`${strings('agent_verification_other_role')} :`}
        items={toRoleOptions(first.second_type_options)}
        // The user's own role determines which roles the other party can have. If the user changes their own
        // role, the selected role of the other party may become invalid.
        check={(role) => required(first.second_type_options?.includes(role) ? role : '')}
      />
      {second.poa && <PowerOfAttorneyFields form={form} />}
      <FormTextInput
        form={form}
        name="second_name"
        title={strings('full_name')}
        placeholder={strings('full_name')}
        check={isMissing}
      />
      <FormTextInput
        form={form}
        name="second_phone_number"
        title={strings('phone')}
        placeholder={strings('phone')}
        keyboardType="number-pad"
        check={[required, getMobileNumberError]}
      />
      <FormTextInput
        form={form}
        name="second_address"
        title={strings('address')}
        placeholder={strings('address')}
        check={required}
      />
      <FormButtonsGroup
        form={form}
        name="contract_duration"
        title={`${strings('contract_duration')} :`}
        items={durations}
      />
      {second.exclusive_question && (
        <FormButtonsGroup
          form={form}
          name="is_exclusive"
          title={`${strings('agent_verification_agreement_type')} :`}
          items={[
            { label: strings('exclusive'), value: true },
            { label: strings('non_exclusive'), value: false },
          ]}
          check={isMissing}
        />
      )}
      <CommissionField
        form={form}
        commission={second.second_commission}
        message={strings('field_error_required')}
      />
      {example && <TarvikText type="body-2">{example}</TarvikText>}
    </>
  );
}
