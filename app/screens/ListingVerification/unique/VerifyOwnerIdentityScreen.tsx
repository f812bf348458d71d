import { shareUniqueListingOwnerLink } from '@/app/api/listing';
import { useAppRoute } from '@/app/core/navigation';
import { OwnerApprovalForm } from '../OwnerApprovalForm';

export function VerifyOwnerIdentityScreen() {
  const { listing } = useAppRoute<'VerifyOwnerIdentityScreen'>().params;
  return (
    <OwnerApprovalForm
      listingId={listing.id}
      title="unique_listing_verify_otp_page_title"
      phoneTitle="request_owner_approval_text"
      separatorText="or"
      successText="request_owner_approval_success_sms_msg"
      sendRequest={shareUniqueListingOwnerLink}
    />
  );
}
