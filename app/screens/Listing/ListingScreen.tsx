import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { useAppDispatch } from '@/app/core/store';
import { setReferralCode } from '@/app/state';
import { CallTrackingProvider } from './owner/CallTrackingProvider';
import { ListingPage } from './page/ListingPage';
import { useTrackListingViewAndScreenshots } from './page/useTrackListingViewAndScreenshots';
import { sections } from './sections';
import { useListing } from './useListing';

export function ListingScreen() {
  const { replace } = useAppNavigation();
  const {
    listingId,
    listing: initialListing,
    listings,
    backTo,
    referralCode,
  } = useAppRoute<'ListingScreen'>().params;
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const listingState = useListing(listingId, backTo, initialListing);
  const { listing, isOwner } = listingState;
  useTrackListingViewAndScreenshots(listing);

  // Sets the referral code on every focus, because another listing's screen may have replaced the code.
  useEffect(() => {
    if (isFocused) dispatch(setReferralCode({ referralCode }));
  }, [isFocused, dispatch, referralCode]);

  useEffect(() => {
    if (!isFocused || !isOwner || !listing) return;
    replace('OwnerListingScreen', { backTo, listing, listings, listingId: listing.id });
  }, [isFocused, isOwner, listing, listings, backTo, replace]);

  return (
    <CallTrackingProvider>
      <ListingPage listingState={listingState} forOwner={false} sections={sections} />
    </CallTrackingProvider>
  );
}
