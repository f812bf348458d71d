import { useState } from 'react';
import { type ListingFullDetails, logListingSpaceFeesActions } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import type { ListingSectionProps } from '@/app/screens/Listing';
import { restartSearch } from '@/app/state';
import { VerticalActionsDialog } from '@/ui-kit';

interface ListingSpaceFeesPopupProps {
  listing: ShownListing;
  listingDetails: ListingFullDetails;
}

/**
 * Asks the owner to pay the listing's fee. The user can close the dialog only with one of its buttons,
 * because the server is told which button was pressed.
 */
export function ListingSpaceFeesPopup({ listing, listingDetails }: ListingSpaceFeesPopupProps) {
  const { navigate } = useAppNavigation();
  const { popup, transaction_type: fee } = listingDetails.listing_space_fees ?? {};
  const [isOpen, setIsOpen] = useState(Boolean(popup) && !listingDetails.paid);
  const isArabic = appConfig.lang === 'ar';
  const text = (isArabic ? popup?.text_ar : popup?.text_en) ?? '';
  const getButtonLabel = (button?: { msg_ar?: string | null; msg_en?: string | null } | null) =>
    (isArabic ? button?.msg_ar : button?.msg_en) ?? '';

  const key = ['logListingSpaceFeesActions', listing.id] as const;
  const { submit: logFeesAction } = useSubmit(key, (action?: string | null) =>
    logListingSpaceFeesActions({ listing_id: listing.id, action: action ?? '', text }),
  );

  function pay() {
    logFeesAction(popup?.accept_action?.action);
    if (!fee) return;
    // The payment publishes the listing, so the search has to find it now.
    navigate('PaymentMethodScreen', { listing, pkg: fee, showWireTransfer: false, onPaid: restartSearch });
  }

  return (
    <VerticalActionsDialog
      visible={isOpen}
      dismissable={false}
      onDismiss={() => setIsOpen(false)}
      title={(isArabic ? popup?.title_ar : popup?.title_en) ?? ''}
      description={text}
      actions={[
        { label: getButtonLabel(popup?.accept_action), action: pay },
        {
          label: getButtonLabel(popup?.close_action),
          action: () => logFeesAction(popup?.close_action?.action),
        },
      ]}
      lastIsNeutral
    />
  );
}

/** Shows the fee dialog once `listingDetails` has loaded, if the listing has a fee. */
export const SpaceFeesSection = ({ listing, listingDetails }: ListingSectionProps) =>
  listingDetails?.listing_space_fees?.transaction_type ? (
    <ListingSpaceFeesPopup listing={listing} listingDetails={listingDetails} />
  ) : null;
