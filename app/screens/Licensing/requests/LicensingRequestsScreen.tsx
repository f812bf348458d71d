import { signInFirst, WebHandover } from '@/app/components/auth';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';

function LicensingRequests() {
  const { listingId } = useAppRoute<'LicensingRequestsScreen'>().params ?? {};
  const { goBack } = useAppNavigation();
  return <WebHandover page={listingId ? `/mlr/${listingId}/` : '/licensing-requests'} leave={goBack} />;
}

export const LicensingRequestsScreen = signInFirst(LicensingRequests);
