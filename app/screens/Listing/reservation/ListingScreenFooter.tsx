import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import { useConfigurations } from '@/app/api/info';
import { PreviousNextBar } from '@/app/components/listing';
import { logUserAction } from '@/app/core/analytics';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { TarvikButton, TarvikText } from '@/ui-kit';
import { ListingBiddingFooter } from '../bidding/ListingBiddingFooter';
import { ContactListingOwnerButtons } from '../owner/ContactListingOwnerButtons';
import { useStartChat } from '../owner/useStartChat';
import { ReservationBar } from './ReservationBar';

const withClickLog = (target: 'next' | 'previous', openListing: () => void) => () => {
  logUserAction('click_interaction', { target: `${target}_listing` });
  openListing();
};

function GuestContact({ listing }: { listing: ShownListing }) {
  const { allowDailyRentMessaging } = useConfigurations();
  const { onChat } = useStartChat({ listing });
  if (!allowDailyRentMessaging) {
    return (
      <TarvikText type="caption-1" textAlign="center">
        {strings('contact_available_after_booking')}
      </TarvikText>
    );
  }
  return (
    <TarvikButton
      type="outline"
      title={strings('chat')}
      icon={MessageSquareText}
      iconSize={22}
      onPress={onChat}
    />
  );
}

interface FooterProps {
  listing: ShownListing;
  index: number;
  total: number;
  onPrev: () => void;
  onNext: () => void;
  isOwner?: boolean;
  isProjectUnit?: boolean;
}

export function ListingScreenFooter(props: FooterProps) {
  const { listing, index, total, onPrev, onNext, isOwner, isProjectUnit } = props;
  const isForGuests = Boolean(listing.daily_rentable) && !isOwner;

  function renderContact() {
    if (isForGuests) return <GuestContact listing={listing} />;
    if (listing.biddable || isOwner) return null;
    return <ContactListingOwnerButtons listing={listing} isProjectUnit={isProjectUnit} />;
  }

  return (
    <>
      {isForGuests && <ReservationBar key={listing.id} listing={listing} />}
      <ListingBiddingFooter listing={listing} />
      <PreviousNextBar
        onNext={total - 1 > index ? withClickLog('next', onNext) : undefined}
        onPrevious={total !== 1 && index !== 0 ? withClickLog('previous', onPrev) : undefined}
        hideShadow={isForGuests}
      >
        {renderContact()}
      </PreviousNextBar>
    </>
  );
}
