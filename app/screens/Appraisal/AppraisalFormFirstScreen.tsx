import { useIsCurrentFormSubmitting } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import {
  FormDropdown,
  FormStep,
  FormTextInput,
  getEmailError,
  getMobileNumberError,
  required,
  useForm,
} from '@/app/components/form';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import type { Requester } from './steps';

const empty: Requester = { name: '', phone: '', email: '', address: '', purpose: 'BUYING', purposeText: '' };

function RequesterStep() {
  const { navigate } = useAppNavigation();
  const form = useForm({
    key: 'submitAppraisalFirstForm',
    defaultValues: empty,
    submit: (requester) => navigate('AppraisalFormSecondScreen', { request: requester }),
  });

  return (
    <FormStep
      form={form}
      disableNext={useIsCurrentFormSubmitting('newAppraisal')}
      title={strings('appraisal_step_1')}
      progress={[0, 4]}
      contentContainerStyle={page}
    >
      <FormTextInput
        form={form}
        name="name"
        title={`${strings('name')} *`}
        placeholder={strings('name')}
        check={required}
      />
      <FormTextInput
        form={form}
        name="phone"
        title={`${strings('phone')} *`}
        placeholder={strings('phone')}
        keyboardType="phone-pad"
        check={getMobileNumberError}
      />
      <FormTextInput
        form={form}
        name="email"
        title={`${strings('hint_email')} *`}
        placeholder={strings('hint_email')}
        keyboardType="email-address"
        autoCapitalize="none"
        check={getEmailError}
      />
      <FormTextInput
        form={form}
        name="address"
        title={`${strings('appraisal_requester_location')} *`}
        placeholder={strings('address')}
        check={required}
      />
      <FormDropdown
        form={form}
        name="purpose"
        title={`${strings('purpose')} *`}
        items={[
          { label: strings('buying'), value: 'BUYING' },
          { label: strings('selling'), value: 'SELLING' },
          { label: strings('mortgage'), value: 'MORTGAGE' },
        ]}
      />
      <FormTextInput
        form={form}
        name="purposeText"
        title={strings('purpose_text')}
        placeholder={strings('purpose_text')}
        multiline
        numberOfLines={4}
      />
    </FormStep>
  );
}

const page = { padding: 16, gap: 16 };

export const AppraisalFormFirstScreen = checkAuth(RequesterStep, 'AppraisalFormFirstScreen');
