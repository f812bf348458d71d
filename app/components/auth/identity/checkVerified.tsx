import type { ComponentType } from 'react';
import type { IamService } from '@/app/api/users';
import type { RouteName } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { IAMLoginScreen } from './IAMLoginScreen';

/**
 * For verified users only: others see the identity sign-in in the screen's own place. Goes inside
 * `checkAuth`, so that the sign-in to the account comes first.
 */
export function checkVerified<Props extends object>(
  Component: ComponentType<Props>,
  returnTo?: RouteName,
  desiredService?: IamService,
) {
  return function VerifiedScreen(props: Props) {
    const { isIamVerified } = useUser();
    return isIamVerified ? (
      <Component {...props} />
    ) : (
      <IAMLoginScreen returnTo={returnTo} desiredService={desiredService} />
    );
  };
}
