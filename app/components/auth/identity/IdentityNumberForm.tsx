import { checkIAMIdStatusBeforeVerification } from '@/app/api/users';
import { FormScreen, FormTextInput, useForm } from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { MutationFailedError } from '@/app/core/request';
import { strings } from '@/app/texts';

export function IdentityNumberForm({ onAccepted }: { onAccepted: () => void }) {
  const form = useForm({
    key: 'checkIAMIdStatusBeforeVerification',
    defaultValues: { iam_id: '' },
    submit: async (values) => {
      const status = await checkIAMIdStatusBeforeVerification(values);
      if (status.continue) return onAccepted();
      const reason = appConfig.lang === 'ar' ? status.message_ar : status.message_en;
      throw new MutationFailedError(reason || strings('unknown_error'));
    },
  });

  return (
    <FormScreen form={form} title={strings('VERIFY_IAM_SCREEN')} submitTitle={strings('check')}>
      <FormTextInput
        form={form}
        name="iam_id"
        title={strings('id_number')}
        keyboardType="number-pad"
        onSubmitEditing={form.submit}
      />
    </FormScreen>
  );
}
