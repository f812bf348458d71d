import { useMutation } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { checkVCode, createUser } from '@/app/api/users';
import { AuthScreenLayout, PhoneField, redirectIfAuth } from '@/app/components/auth';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { CodeField } from './CodeField';

function RegisterVerify() {
  const navigation = useAppNavigation();
  const { phone } = useAppRoute<'RegisterVerifyScreen'>().params;
  const [vcode, setVcode] = useState('');
  const [refusal, setRefusal] = useState('');
  const shown = useRef(vcode);
  shown.current = vcode;
  // An answer counts only for the code that still stands in the cells.
  const isMeant = (code: string) => shown.current === code;

  const { mutate: check } = useMutation({
    mutationKey: ['checkVCode'],
    mutationFn: (code: string) => checkVCode({ phone, vcode: code }),
    onSuccess: (isAccepted, code) => {
      if (!isMeant(code)) return;
      if (isAccepted) navigation.navigate('RegisterPasswordScreen', { phone, vcode: code });
      else setRefusal(strings('error_invalid_vcode'));
    },
    onError: ({ message }, code) => {
      if (isMeant(code)) setRefusal(message);
    },
  });
  useEffect(() => {
    if (vcode.length === 6) check(vcode);
  }, [vcode, check]);

  return (
    <AuthScreenLayout title={strings('verify_phone_number')} subtitle={strings('login_subheadline_1')}>
      <PhoneField value={phone} editable={false} />
      <CodeField
        value={vcode}
        onChange={(code) => {
          setVcode(code);
          setRefusal('');
        }}
        errorMessage={refusal}
        resendKey="createUser"
        resend={() => createUser({ phone })}
      />
    </AuthScreenLayout>
  );
}

export const RegisterVerifyScreen = redirectIfAuth(RegisterVerify);
