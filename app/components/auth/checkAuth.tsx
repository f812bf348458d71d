import type { ComponentType } from 'react';
import type { RouteName } from '@/app/core/navigation';
import { RequireSignIn } from './RequireSignIn';

/**
 * Wraps a screen that requires sign-in. Guests see the sign-in form instead. After sign-in, the screen
 * `returnTo` opens, by default the map. To return to the wrapped screen, pass its own name as `returnTo`. Users
 * whose session has expired return to it by default.
 */
export function checkAuth<Props extends object>(Component: ComponentType<Props>, returnTo?: RouteName) {
  return function MemberScreen(props: Props) {
    return (
      <RequireSignIn returnTo={returnTo}>
        <Component {...props} />
      </RequireSignIn>
    );
  };
}
