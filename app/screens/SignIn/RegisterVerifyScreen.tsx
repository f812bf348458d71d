import { useMutation } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { checkVCode, createUser } from '@/app/api/users';
import { AuthScreenLayout, PhoneField, redirectIfAuth } from '@/app/components/auth';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { VerificationCodeField } from './VerificationCodeField';

function RegisterVerify() {
  const navigation = useAppNavigation();
  const { phone } = useAppRoute<'RegisterVerifyScreen'>().params;
  const [vcode, setVcode] = useState('');
  const {
    mutate,
    reset,
    data: isAccepted,
    isSuccess,
    error,
  } = useMutation({
    mutationKey: ['checkVCode'],
    mutationFn: (code: string) => checkVCode({ phone, vcode: code }),
  });
  const checkCode = useEffectEvent((code: string) => {
    // Hides the error of the previous code, and ignores a response that hasn't arrived yet.
    reset();
    if (code.length < 6) return;
    mutate(code, {
      onSuccess(isValid) {
        if (isValid) navigation.navigate('RegisterPasswordScreen', { phone, vcode: code });
      },
    });
  });
  useEffect(() => checkCode(vcode), [vcode]);

  return (
    <AuthScreenLayout title={strings('verify_phone_number')} subtitle={strings('login_subheadline_1')}>
      <PhoneField value={phone} editable={false} />
      <VerificationCodeField
        value={vcode}
        onChange={setVcode}
        errorMessage={isSuccess && !isAccepted ? strings('error_invalid_vcode') : error?.message}
        resendKey="createUser"
        resend={() => createUser({ phone })}
      />
    </AuthScreenLayout>
  );
}

export const RegisterVerifyScreen = redirectIfAuth(RegisterVerify);
