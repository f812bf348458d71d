import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { refresh } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { getListingQueryFilters, isLastUpdateInPast, useGetIsListingShown } from '@/app/components/listing';
import { useAppNavigation } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import type { ShownListing } from '@/app/domain';
import { restartSearch } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { ServiceTile } from './ServiceTile';

interface RefreshButtonProps {
  listing: ShownListing;
  /** The list that the next and previous buttons go through. */
  listings?: ShownListing[];
}

export function RefreshButton({ listing, listings = [] }: RefreshButtonProps) {
  const { navigate } = useAppNavigation();
  const isStillShown = useGetIsListingShown(listing.id);
  const { submit, isPending } = useSubmit(['refresh', listing.id], async () => {
    const refreshed = await refresh(listing.id);
    restartSearch();
    const filters = getListingQueryFilters(refreshed.id);
    // The response to an earlier request would show the old time again.
    await queryClient.cancelQueries(filters);
    // Shows the new time even if reloading the listing fails.
    queryClient.setQueriesData<ShownListing>(filters, refreshed);
    // The listing may have been edited during the refresh.
    queryClient.invalidateQueries(filters);
    if (isStillShown()) {
      // Updates this screen instead of replacing it, because the user may have opened a modal meanwhile.
      navigate('OwnerListingScreen', {
        listing: refreshed,
        listings: listings.map((item) => (item.id === refreshed.id ? refreshed : item)),
      });
    }
    toast({ body: strings('refresh_ad_success') });
  });

  if (!isLastUpdateInPast(listing)) return null;
  return <ServiceTile title="refresh_ad" icon={RefreshCw} isBusy={isPending} onPress={submit} />;
}
