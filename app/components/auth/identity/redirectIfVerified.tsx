import type { ComponentType } from 'react';
import { useUser } from '@/app/state';
import { useLeaveScreenWhen } from '../useLeaveScreenWhen';

/**
 * Wraps a screen for users without a verified identity. For verified users, the screen closes immediately.
 */
export function redirectIfVerified<Props extends object>(Component: ComponentType<Props>) {
  return function UnverifiedScreen(props: Props) {
    const { isIamVerified } = useUser();
    useLeaveScreenWhen(isIamVerified);
    return isIamVerified ? null : <Component {...props} />;
  };
}
