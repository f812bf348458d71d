import { useAppRoute } from '@/app/core/navigation';
import { OwnerApprovalForm } from './OwnerApprovalForm';
import { createAndShareVerifiedListingLink } from './operations';

export function ListingVerifyByOwnerScreen() {
  const { listing } = useAppRoute<'ListingVerifyByOwnerScreen'>().params;
  return (
    <OwnerApprovalForm
      listingId={listing.id}
      title="listing_verification"
      phoneTitle="owner_phone_number"
      separatorText="or_share_link_with_owner"
      successText="information_sent_confirm"
      sendRequest={createAndShareVerifiedListingLink}
    />
  );
}
