import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { generateOTP } from '@/app/api/users';
import { AppLayout } from '@/app/components';
import { signInFirst } from '@/app/components/auth';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useAppNavigation, useAppRoute, useIsCovered } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { Loader } from '@/ui-kit';

/** Hands over to the web site, where a code signs the user in. */
function LicensingRequests() {
  const { listingId } = useAppRoute<'LicensingRequestsScreen'>().params ?? {};
  const { goBack } = useAppNavigation();
  const isCovered = useIsCovered();
  const userId = useUser().user?.user_id;
  const { data: code, isFetching } = useQuery({
    queryKey: ['generateOTP', userId],
    queryFn: generateOTP,
    // Each visit needs a fresh one.
    gcTime: 0,
  });

  useEffect(() => {
    if (!code || isCovered) return;
    const page = listingId ? `/mlr/${listingId}/` : '/licensing-requests';
    goBack();
    openUrl(`${appConfig.saTarvikUrl}${page}?otp=${encodeURIComponent(code)}`);
  }, [code, isCovered, listingId, goBack]);

  return <AppLayout>{isFetching && <Loader overlay />}</AppLayout>;
}

export const LicensingRequestsScreen = signInFirst(LicensingRequests);
