import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useState } from 'react';
import { closeOverlays, type RouteName } from '@/app/core/navigation';
import { onSessionExpired } from '@/app/core/session';
import { loginBeingRestored, useUser } from '@/app/state';
import { Loader } from '@/ui-kit';
import { Freeze } from './Freeze';
import { LoginScreen } from './LoginScreen';

interface SignInProps {
  /** Where the login leads, the map without it; params of the route take its place. */
  returnTo?: RouteName;
  /** The login leads to the page itself. */
  staysHere?: boolean;
}

// The form would go again as soon as the stored login has its user.
function SignIn(props: SignInProps) {
  const [restored] = useState(loginBeingRestored);
  const [isWaiting, setIsWaiting] = useState(Boolean(restored));
  useEffect(() => {
    restored?.then(() => setIsWaiting(false));
  }, [restored]);
  return isWaiting ? <Loader overlay /> : <LoginScreen {...props} />;
}

/**
 * A guest signs in first, in the page's own place. When a login runs out, the page waits behind the
 * sign-in as it is, and its user goes on with what was typed.
 */
export function ForMembers({ children, staysHere, ...signIn }: SignInProps & { children: ReactNode }) {
  const isMember = Boolean(useUser().user);
  const [wasOpen, setWasOpen] = useState(isMember);
  const pageKey = useContext(NavigationRouteContext)?.key;
  // On a phone a drawer is a window of its own: one that is frozen open lies over the sign-in for good.
  useEffect(() => onSessionExpired(() => closeOverlays(pageKey)), [pageKey]);
  if (isMember && !wasOpen) setWasOpen(true);
  if (!isMember && !wasOpen) return <SignIn {...signIn} staysHere={staysHere} />;
  return (
    <Freeze isFrozen={!isMember} placeholder={<SignIn {...signIn} staysHere />}>
      {children}
    </Freeze>
  );
}
