import { useEffect } from 'react';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useAppNavigation, useIsScreenCovered } from '@/app/core/navigation';
import { isAuthError, reportRejectedToken, showErrorToast } from '@/app/core/request';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { hideErrorToast, showDialog } from '@/ui-kit';
import { registerAdFromRega } from './operations';

function showRejection(reason: string) {
  const helpUrl = appConfig.tarvikUnpublishedUrl;
  if (!helpUrl || !reason.includes(helpUrl)) return showErrorToast(reason);
  showDialog({
    title: strings('error'),
    message: reason,
    buttons: { positive: { text: strings('ok'), onPress: () => openUrl(helpUrl) } },
    // Keeps the dialog open although this screen closes immediately.
    isAppWide: true,
  });
}

/**
 * Registers an ad with the regulator and returns the record of its license. Every fetch registers the ad
 * again, so the query refetches only when the user returns to this screen or signs in again. If the regulator
 * rejects the license, the user returns to the screen for the license number.
 */
export function useRegisterAdWithRegaOrGoBack(licenseNumber: string, advertiserId: string) {
  const { goBack } = useAppNavigation();
  const isCovered = useIsScreenCovered();
  const { data, error, isFetching } = useSignedInQuery({
    queryKey: ['registerAdFromRega', advertiserId, licenseNumber],
    queryFn: () => {
      // Hides an error about the previous license, which would seem to be about the new license.
      hideErrorToast();
      return registerAdFromRega({ ad_license_number: licenseNumber, advertiser_id: advertiserId });
    },
    enabled: !isCovered,
    refetchOnReconnect: false,
    meta: { isFetchedOnce: true },
    networkMode: 'always',
  });
  // Ignores the error while the query refetches, because `error` may still come from an earlier attempt.
  const rejection = isCovered || isFetching ? null : error;

  useEffect(() => {
    if (!rejection) return;
    // The query starts again after the next sign-in, so the user stays on this screen.
    if (isAuthError(rejection)) return reportRejectedToken(appConfig.tokens.auth.current ?? '');
    showRejection(rejection.message || strings('error'));
    goBack();
  }, [rejection, goBack]);

  return { record: data, isLoading: isFetching };
}
