import { ContinueOnWebsite } from '@/app/components/auth';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';

export function LicensingRequestsScreen() {
  const { listingId } = useAppRoute<'LicensingRequestsScreen'>().params ?? {};
  const { goBack } = useAppNavigation();
  // `listingId` is set if the user has pressed the notice on the map about an unfinished license request.
  // Open only the request for that listing.
  if (listingId)
    return <ContinueOnWebsite pagePath={`/mlr/${listingId}/`} isConfirmed closeScreen={goBack} />;
  return <ContinueOnWebsite pagePath="/licensing-requests" closeScreen={goBack} />;
}
