import type { ComponentType } from 'react';
import type { RouteName } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { LoginScreen } from './LoginScreen';

/**
 * For members only: a guest sees the login in the screen's own place, and the route stays as it
 * is. `returnTo` is where the login leads, the map without it; params of the route, if there are
 * any, take its place.
 */
export function checkAuth<Props extends object>(Component: ComponentType<Props>, returnTo?: RouteName) {
  return function MemberScreen(props: Props) {
    const { user } = useUser();
    return user ? <Component {...props} /> : <LoginScreen returnTo={returnTo} />;
  };
}
