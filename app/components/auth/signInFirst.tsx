import type { ComponentType } from 'react';
import { useUser } from '@/app/state';
import { LoginScreen } from './LoginScreen';

/**
 * For members' screens that links lead guests to. Once signed in, the user is on the very screen,
 * with the params that the link gave it.
 */
export function signInFirst<Props extends object>(Component: ComponentType<Props>) {
  return function LinkedScreen(props: Props) {
    const { user } = useUser();
    return user ? <Component {...props} /> : <LoginScreen staysHere />;
  };
}
