import type { ComponentType } from 'react';
import type { RouteName } from '@/app/core/navigation';
import { ForMembers } from './ForMembers';

/** For members only: a guest's login leads to `returnTo`, or to the map. */
export function checkAuth<Props extends object>(Component: ComponentType<Props>, returnTo?: RouteName) {
  return function MemberScreen(props: Props) {
    return (
      <ForMembers returnTo={returnTo}>
        <Component {...props} />
      </ForMembers>
    );
  };
}
