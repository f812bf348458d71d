import type { ComponentType } from 'react';
import { ForMembers } from './ForMembers';

/** For members only: once signed in, a guest is on the very screen, with the params that it was opened with. */
export function signInFirst<Props extends object>(Component: ComponentType<Props>) {
  return function LinkedScreen(props: Props) {
    return (
      <ForMembers staysHere>
        <Component {...props} />
      </ForMembers>
    );
  };
}
