import type { ReactNode } from 'react';
import { AuthScreenLayout, getPhoneError, PhoneField } from '@/app/components/auth';
import { FormPhoneInput, useForm } from '@/app/components/form';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';

interface PhoneNumberStepProps {
  title: string;
  buttonTitle: string;
  submitKey: string;
  /** Requests a verification code for the phone number. */
  requestCode: (phone: string) => Promise<unknown>;
  onSent: (phone: string) => void;
  footer?: ReactNode;
}

export function PhoneNumberStep({
  title,
  buttonTitle,
  submitKey,
  requestCode,
  onSent,
  footer,
}: PhoneNumberStepProps) {
  const form = useForm({
    key: submitKey,
    defaultValues: { phone: '' },
    reValidateMode: 'onSubmit',
    submit: async ({ phone }) => {
      await requestCode(phone);
      onSent(phone);
    },
  });

  return (
    <AuthScreenLayout form={form} title={title} subtitle={strings('login_subheadline_1')} footer={footer}>
      <FormPhoneInput
        form={form}
        name="phone"
        as={PhoneField}
        check={getPhoneError}
        onSubmitEditing={form.submit}
      />
      <TarvikButton
        title={buttonTitle}
        disabled={!form.watch('phone').trim()}
        loading={form.isBusy}
        onPress={form.submit}
      />
    </AuthScreenLayout>
  );
}
