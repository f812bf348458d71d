import { useAppRoute } from '@/app/core/navigation';
import { AskOwner } from './AskOwner';
import { createAndShareVerifiedListingLink } from './operations';

export function ListingVerifyByOwnerScreen() {
  const { listing } = useAppRoute<'ListingVerifyByOwnerScreen'>().params;
  return (
    <AskOwner
      listingId={listing.id}
      title="listing_verification"
      phoneTitle="owner_phone_number"
      or="or_share_link_with_owner"
      sent="information_sent_confirm"
      ask={createAndShareVerifiedListingLink}
    />
  );
}
