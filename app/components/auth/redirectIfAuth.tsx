import type { ComponentType } from 'react';
import { useUser } from '@/app/state';
import { useLeaveScreenWhen } from './useLeaveScreenWhen';

/** Wraps a screen for guests. For signed-in users, the screen closes immediately. */
export function redirectIfAuth<Props extends object>(Component: ComponentType<Props>) {
  return function GuestScreen(props: Props) {
    const { user } = useUser();
    useLeaveScreenWhen(Boolean(user));
    return user ? null : <Component {...props} />;
  };
}
