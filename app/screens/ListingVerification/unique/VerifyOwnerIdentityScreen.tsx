import { shareUniqueListingOwnerLink } from '@/app/api/listing';
import { useAppRoute } from '@/app/core/navigation';
import { AskOwner } from '../AskOwner';

export function VerifyOwnerIdentityScreen() {
  const { listing } = useAppRoute<'VerifyOwnerIdentityScreen'>().params;
  return (
    <AskOwner
      listingId={listing.id}
      title="unique_listing_verify_otp_page_title"
      phoneTitle="request_owner_approval_text"
      or="or"
      sent="request_owner_approval_success_sms_msg"
      ask={shareUniqueListingOwnerLink}
    />
  );
}
