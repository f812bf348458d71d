import type { ComponentType } from 'react';
import type { IamService } from '@/app/api/users';
import type { RouteName } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { IAMLoginScreen } from './IAMLoginScreen';

/**
 * Wraps a screen that requires a verified identity. Other users see the identity verification instead. Use
 * this inside `checkAuth`, so that guests sign in first.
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
