import { type ComponentType, useEffect, useState } from 'react';
import type { RouteName } from '@/app/core/navigation';
import { loginBeingRestored, useUser } from '@/app/state';
import { Loader } from '@/ui-kit';
import { LoginScreen } from './LoginScreen';

// The form would go again as soon as the stored login has its user.
function LoginInPlace({ returnTo }: { returnTo?: RouteName }) {
  const [restored] = useState(loginBeingRestored);
  const [isWaiting, setIsWaiting] = useState(Boolean(restored));
  useEffect(() => {
    restored?.then(() => setIsWaiting(false));
  }, [restored]);
  return isWaiting ? <Loader overlay /> : <LoginScreen returnTo={returnTo} />;
}

/**
 * For members only: a guest sees the login in the screen's own place, and the route stays as it
 * is. `returnTo` is where the login leads, the map without it; params of the route, if there are
 * any, take its place.
 */
export function checkAuth<Props extends object>(Component: ComponentType<Props>, returnTo?: RouteName) {
  return function MemberScreen(props: Props) {
    const { user } = useUser();
    return user ? <Component {...props} /> : <LoginInPlace returnTo={returnTo} />;
  };
}
