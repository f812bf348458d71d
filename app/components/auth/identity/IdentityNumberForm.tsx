import { checkIAMIdStatusBeforeVerification } from '@/app/api/users';
import { FormScreen, FormTextInput, useForm } from '@/app/components/form';
import { appConfig } from '@/app/core/config';
import { RefusedError } from '@/app/core/request';
import { strings } from '@/app/texts';

export function IdentityNumberForm({ onAccepted }: { onAccepted: () => void }) {
  const form = useForm({
    key: 'checkIAMIdStatusBeforeVerification',
    defaultValues: { iam_id: '' },
    submit: async (typed) => {
      const answer = await checkIAMIdStatusBeforeVerification(typed);
      if (answer.continue) return onAccepted();
      const reason = appConfig.lang === 'ar' ? answer.message_ar : answer.message_en;
      throw new RefusedError(reason || strings('unknown_error'));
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
