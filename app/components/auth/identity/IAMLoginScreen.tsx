import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { IamService } from '@/app/api/users';
import { type RouteName, useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import type { NavigateToRoute } from '../navigateAfterSignIn';
import { IdentityWebPage } from './IdentityWebPage';
import { redirectIfVerified } from './redirectIfVerified';

export interface IdentitySignInParams {
  desiredService?: IamService;
  /** The screen that opens after identity verification, by default the map. */
  returnTo?: RouteName;
  returnToParams?: object;
}

// When the identity check has ended, successfully or not, the identity service opens a URL that contains this
// text.
const LAST_URL_PART = 'nic/iam';

function IdentityLogin(props: Omit<IdentitySignInParams, 'returnToParams'>) {
  // `checkVerified` also shows this component in place of another screen. The params are then the params of
  // the other screen.
  const params = useAppRoute().params as IdentitySignInParams | undefined;
  const returnTo = params?.returnTo ?? props.returnTo;
  const { fetchAuthState } = useUser();
  const { navigate, resetToMap } = useAppNavigation();
  const [visit, setVisit] = useState(1);
  const hasReturned = useRef(false);

  // Users who return here without a verified identity start again at the first page of the identity service.
  // Otherwise they would see its last page.
  useFocusEffect(
    useCallback(() => {
      if (hasReturned.current) setVisit((last) => last + 1);
      hasReturned.current = false;
    }, []),
  );

  // Opens the next screen when the identity service shows its last URL. This URL may be reported several
  // times, but the next screen must open only once.
  function onAddress(address: string) {
    if (!address.includes(LAST_URL_PART)) return;
    fetchAuthState();
    if (hasReturned.current) return;
    hasReturned.current = true;
    if (returnTo) (navigate as NavigateToRoute)(returnTo, params?.returnToParams);
    else resetToMap();
  }

  return (
    <IdentityWebPage
      key={visit}
      desiredService={params?.desiredService ?? props.desiredService}
      onAddress={onAddress}
    />
  );
}

export const IAMLoginScreen = redirectIfVerified(IdentityLogin);
