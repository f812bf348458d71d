import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { setReferralCode } from '@/app/state';
import { CallFollower } from './owner/CallFollower';
import { ListingPage } from './page/ListingPage';
import { useListingReports } from './page/useListingReports';
import { sections } from './sections';
import { useListing } from './useListing';

export function ListingScreen() {
  const { replace } = useAppNavigation();
  const { listingId, listing: given, listings, backTo, referralCode } = useAppRoute<'ListingScreen'>().params;
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const page = useListing(listingId, backTo, given);
  const { listing, isOwner } = page;
  useListingReports(listing);

  // Also on the way back from another home.
  useEffect(() => {
    if (isFocused) dispatch(setReferralCode({ referralCode }));
  }, [isFocused, dispatch, referralCode]);

  useEffect(() => {
    if (!isFocused || !isOwner || !listing) return;
    replace('OwnerListingScreen', { backTo, listing, listings, listingId: listing.id });
  }, [isFocused, isOwner, listing, listings, backTo, replace]);

  return (
    <CallFollower>
      <ListingPage page={page} forOwner={false} sections={sections} />
    </CallFollower>
  );
}
