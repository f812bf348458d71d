import type { ComponentType } from 'react';
import { useUser } from '@/app/state';
import { useLeaving } from '../useLeaving';

/** For users whose identity is still to be verified. */
export function redirectIfVerified<Props extends object>(Component: ComponentType<Props>) {
  return function UnverifiedScreen(props: Props) {
    const { isIamVerified } = useUser();
    useLeaving(isIamVerified);
    return isIamVerified ? null : <Component {...props} />;
  };
}
