import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useState } from 'react';
import { closeOverlaysOnScreen, type RouteName } from '@/app/core/navigation';
import { onSessionExpired } from '@/app/core/session';
import { useUser, waitForSessionRestore } from '@/app/state';
import { Loader } from '@/ui-kit';
import { Freeze } from './Freeze';
import { LoginScreen } from './LoginScreen';

interface SignInProps {
  /**
   * The screen that opens after sign-in. By default the map, or `children` if the user's session had expired.
   * Ignored if the current route has params: their `returnTo…` fields then determine the next screen.
   */
  returnTo?: RouteName;
  /** If true, no other screen opens after sign-in. */
  staysOnScreen?: boolean;
}

// Shows a loader while the stored session is being restored. Otherwise signed-in users would see the sign-in
// form for a moment.
function SignIn(props: SignInProps) {
  const [sessionRestore] = useState(waitForSessionRestore);
  const [isWaiting, setIsWaiting] = useState(Boolean(sessionRestore));
  useEffect(() => {
    sessionRestore?.then(() => setIsWaiting(false));
  }, [sessionRestore]);
  return isWaiting ? <Loader overlay /> : <LoginScreen {...props} />;
}

/**
 * Shows guests the sign-in form instead of `children`. If the session expires later, `children` are kept
 * behind the form, so that the user can continue with the unsaved input.
 */
export function RequireSignIn({ children, staysOnScreen, ...signIn }: SignInProps & { children: ReactNode }) {
  const isSignedIn = Boolean(useUser().user);
  const [wasSignedIn, setWasSignedIn] = useState(isSignedIn);
  const routeKey = useContext(NavigationRouteContext)?.key;
  // Close open drawers before the screen is frozen. On a phone, a drawer is a separate window, and a frozen
  // drawer would cover the sign-in form forever.
  useEffect(() => onSessionExpired(() => closeOverlaysOnScreen(routeKey)), [routeKey]);
  if (isSignedIn && !wasSignedIn) setWasSignedIn(true);
  if (!isSignedIn && !wasSignedIn) return <SignIn {...signIn} staysOnScreen={staysOnScreen} />;
  return (
    <Freeze isFrozen={!isSignedIn} placeholder={<SignIn {...signIn} staysOnScreen />}>
      {children}
    </Freeze>
  );
}
