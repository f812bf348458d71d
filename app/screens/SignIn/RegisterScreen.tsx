import { createUser } from '@/app/api/users';
import { redirectIfAuth } from '@/app/components/auth';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { PhoneNumberStep } from './PhoneNumberStep';

function Register() {
  const navigation = useAppNavigation();
  return (
    <PhoneNumberStep
      title={strings('register')}
      buttonTitle={strings('send_verification_code')}
      submitKey="createUser"
      requestCode={(phone) => createUser({ phone })}
      onSent={(phone) => navigation.navigate('RegisterVerifyScreen', { phone })}
      footer={
        <TarvikText type="body-3" color={colors.GRAY_05}>
          {strings('mobile_number_will_not_be_shown')}
        </TarvikText>
      }
    />
  );
}

export const RegisterScreen = redirectIfAuth(Register);
