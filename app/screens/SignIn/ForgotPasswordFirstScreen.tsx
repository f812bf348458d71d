import { forgetPassword } from '@/app/api/users';
import { redirectIfAuth } from '@/app/components/auth';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { PhoneStep } from './PhoneStep';

function ForgotPassword() {
  const navigation = useAppNavigation();
  return (
    <PhoneStep
      title={strings('forgot_password')}
      buttonTitle={strings('continue')}
      orderKey="forgetPassword"
      send={forgetPassword}
      onSent={(phone) => navigation.navigate('ForgotPasswordSecondScreen', { phone })}
    />
  );
}

export const ForgotPasswordFirstScreen = redirectIfAuth(ForgotPassword);
