import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { IamService } from '@/app/api/users';
import { type RouteName, useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import type { OpenRoute } from '../returnAfterLogin';
import { IdentityPage } from './IdentityPage';
import { redirectIfVerified } from './redirectIfVerified';

export interface IdentitySettings {
  desiredService?: IamService;
  /** Where the identity sign-in leads, the map without it. */
  returnTo?: RouteName;
  returnToParams?: object;
}

// Where the sign-in page ends, whatever came of it.
const END = 'nic/iam';

function IdentityLogin(own: Omit<IdentitySettings, 'returnToParams'>) {
  // The route may be any: this also stands in the place of other screens.
  const params = useAppRoute().params as IdentitySettings | undefined;
  const returnTo = params?.returnTo ?? own.returnTo;
  const { fetchAuthState } = useUser();
  const { navigate, resetToMap } = useAppNavigation();
  const [visit, setVisit] = useState(1);
  const hasReturned = useRef(false);

  // Who comes back from the next page without a proven identity finds the first page of the
  // identity service again, not the one that it has ended with.
  useFocusEffect(
    useCallback(() => {
      if (hasReturned.current) setVisit((last) => last + 1);
      hasReturned.current = false;
    }, []),
  );

  // The last address may be told several times.
  function onAddress(address: string) {
    if (!address.includes(END)) return;
    fetchAuthState();
    if (hasReturned.current) return;
    hasReturned.current = true;
    if (returnTo) (navigate as OpenRoute)(returnTo, params?.returnToParams);
    else resetToMap();
  }

  return (
    <IdentityPage
      key={visit}
      desiredService={params?.desiredService ?? own.desiredService}
      onAddress={onAddress}
    />
  );
}

export const IAMLoginScreen = redirectIfVerified(IdentityLogin);
