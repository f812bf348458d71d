import { useEffect } from 'react';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useAppNavigation, useIsCovered } from '@/app/core/navigation';
import { showFailure } from '@/app/core/request';
import { useOwnQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { hideErrorToast, showDialog } from '@/ui-kit';
import { registerAdFromRega } from './operations';

function tell(reason: string) {
  const help = appConfig.tarvikUnpublishedUrl;
  if (!help || !reason.includes(help)) return showFailure(reason);
  showDialog({
    title: strings('error'),
    message: reason,
    buttons: { positive: { text: strings('ok'), onPress: () => openUrl(help) } },
    // The page that asked goes back at once.
    forApp: true,
  });
}

/**
 * The record of a license. Whoever fetches it enters the ad with the regulator, so it is never
 * fetched again unasked. After a refusal the page goes back to the one where the number is typed.
 */
export function useRegisterAdWithRega(licenseNumber: string, advertiserId: string) {
  const { goBack } = useAppNavigation();
  const isCovered = useIsCovered();
  const { data, error, isFetching } = useOwnQuery({
    queryKey: ['registerAdFromRega', advertiserId, licenseNumber],
    queryFn: () => {
      // The refusal of the license before would seem to be this one's.
      hideErrorToast();
      return registerAdFromRega({ ad_license_number: licenseNumber, advertiser_id: advertiserId });
    },
    enabled: !isCovered,
    refetchOnReconnect: false,
    meta: { isAskedOnce: true },
    networkMode: 'always',
  });
  // An earlier visit's failure is still there while the license is asked for again.
  const refusal = isCovered || isFetching ? null : error;

  useEffect(() => {
    if (!refusal) return;
    tell(refusal.message || strings('error'));
    goBack();
  }, [refusal, goBack]);

  return { record: data, isLoading: isFetching };
}
