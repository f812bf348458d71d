import type { ReactNode } from 'react';
import { AuthScreenLayout, checkPhone, PhoneField } from '@/app/components/auth';
import { FormPhoneInput, useForm } from '@/app/components/form';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';

interface PhoneStepProps {
  title: string;
  buttonTitle: string;
  orderKey: string;
  /** Asks for a code to be sent to the number. */
  send: (phone: string) => Promise<unknown>;
  onSent: (phone: string) => void;
  footer?: ReactNode;
}

export function PhoneStep({ title, buttonTitle, orderKey, send, onSent, footer }: PhoneStepProps) {
  const form = useForm({
    key: orderKey,
    defaultValues: { phone: '' },
    reValidateMode: 'onSubmit',
    submit: async ({ phone }) => {
      await send(phone);
      onSent(phone);
    },
  });

  return (
    <AuthScreenLayout form={form} title={title} subtitle={strings('login_subheadline_1')} footer={footer}>
      <FormPhoneInput
        form={form}
        name="phone"
        as={PhoneField}
        check={checkPhone}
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
