import { forgetPassword } from '@/app/api/users';
import { redirectIfAuth } from '@/app/components/auth';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { PhoneNumberStep } from './PhoneNumberStep';

function ForgotPassword() {
  const navigation = useAppNavigation();
  return (
    <PhoneNumberStep
      title={strings('forgot_password')}
      buttonTitle={strings('continue')}
      submitKey="forgetPassword"
      requestCode={forgetPassword}
      onSent={(phone) => navigation.navigate('ForgotPasswordSecondScreen', { phone })}
    />
  );
}

export const ForgotPasswordFirstScreen = redirectIfAuth(ForgotPassword);
