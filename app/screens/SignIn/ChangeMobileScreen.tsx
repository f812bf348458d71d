import { useState } from 'react';
import { changePhone } from '@/app/api/users';
import { useOrder } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { isValidPhone } from '@/app/domain';
import { strings } from '@/app/texts';
import { TarvikTextInput } from '@/ui-kit';
import { FormScreen } from './FormScreen';

function ChangeMobile() {
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const [phone, setPhone] = useState('');
  const isValid = isValidPhone(phone);

  const { order, isPending } = useOrder('changePhone', async () => {
    await changePhone({ nphone: phone });
    if (isCurrentScreen()) navigate('ChangeMobileVerifyScreen', { phone });
  });

  return (
    <FormScreen
      title={strings('change_phone')}
      submit={{ disabled: !isValid, loading: isPending, onPress: order }}
    >
      <TarvikTextInput
        title={strings('hint_new_phone')}
        keyboardType="phone-pad"
        autoComplete="tel"
        value={phone}
        onChangeText={(text) => setPhone(text.replace(/[+\s]/g, ''))}
        onSubmitEditing={() => isValid && order()}
      />
    </FormScreen>
  );
}

export const ChangeMobileScreen = checkAuth(ChangeMobile);
