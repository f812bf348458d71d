import { WebHandover } from '@/app/components/auth';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';

export function LicensingRequestsScreen() {
  const { listingId } = useAppRoute<'LicensingRequestsScreen'>().params ?? {};
  const { goBack } = useAppNavigation();
  // Given when a listing's own page leads here.
  if (listingId) return <WebHandover page={`/mlr/${listingId}/`} isWanted leave={goBack} />;
  return <WebHandover page="/licensing-requests" leave={goBack} />;
}
