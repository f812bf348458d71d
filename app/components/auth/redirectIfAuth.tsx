import type { ComponentType } from 'react';
import { useUser } from '@/app/state';
import { useLeaving } from './useLeaving';

/** For guests only. */
export function redirectIfAuth<Props extends object>(Component: ComponentType<Props>) {
  return function GuestScreen(props: Props) {
    const { user } = useUser();
    useLeaving(Boolean(user));
    return user ? null : <Component {...props} />;
  };
}
