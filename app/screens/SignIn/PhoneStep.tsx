import { type ReactNode, useState } from 'react';
import { useOrder } from '@/app/components';
import { AuthScreenLayout, PhoneField, useAuthValidation } from '@/app/components/auth';
import { useIsCurrentScreen } from '@/app/core/navigation';
import { isValidPhone } from '@/app/domain';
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
  const [phone, setPhone] = useState('');
  const isCurrentScreen = useIsCurrentScreen();
  const { errors, validate } = useAuthValidation(() => ({
    phone: isValidPhone(phone) ? undefined : strings('error_phone_number_invalid'),
  }));
  const { order, isPending } = useOrder(orderKey, async () => {
    await send(phone);
    if (isCurrentScreen()) onSent(phone);
  });

  const submit = () => {
    if (phone.trim() && validate()) order();
  };

  return (
    <AuthScreenLayout title={title} subtitle={strings('login_subheadline_1')} footer={footer}>
      <PhoneField
        value={phone}
        onChangePhone={setPhone}
        errorMessage={errors.phone}
        onSubmitEditing={submit}
      />
      <TarvikButton title={buttonTitle} disabled={!phone.trim()} loading={isPending} onPress={submit} />
    </AuthScreenLayout>
  );
}
