import { useMutation } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { checkVCode, createUser } from '@/app/api/users';
import { AuthScreenLayout, PhoneField, redirectIfAuth } from '@/app/components/auth';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { VerificationCodeField } from './VerificationCodeField';

function RegisterVerify() {
  const navigation = useAppNavigation();
  const { phone } = useAppRoute<'RegisterVerifyScreen'>().params;
  const [vcode, setVcode] = useState('');
  const [errorMessage, setErrorMessage] = useState('');
  const latestCode = useRef(vcode);
  latestCode.current = vcode;
  // Ignores a response if the user has changed the code in the meantime.
  const isCurrentCode = (code: string) => latestCode.current === code;

  const { mutate: check } = useMutation({
    mutationKey: ['checkVCode'],
    mutationFn: (code: string) => checkVCode({ phone, vcode: code }),
    onSuccess: (isAccepted, code) => {
      if (!isCurrentCode(code)) return;
      if (isAccepted) navigation.navigate('RegisterPasswordScreen', { phone, vcode: code });
      else setErrorMessage(strings('error_invalid_vcode'));
    },
    onError: ({ message }, code) => {
      if (isCurrentCode(code)) setErrorMessage(message);
    },
  });
  useEffect(() => {
    if (vcode.length === 6) check(vcode);
  }, [vcode, check]);

  return (
    <AuthScreenLayout title={strings('verify_phone_number')} subtitle={strings('login_subheadline_1')}>
      <PhoneField value={phone} editable={false} />
      <VerificationCodeField
        value={vcode}
        onChange={(code) => {
          setVcode(code);
          setErrorMessage('');
        }}
        errorMessage={errorMessage}
        resendKey="createUser"
        resend={() => createUser({ phone })}
      />
    </AuthScreenLayout>
  );
}

export const RegisterVerifyScreen = redirectIfAuth(RegisterVerify);
