import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import { StyleSheet, View } from 'react-native';
import { useConfigurations } from '@/app/api/info';
import { logUserAction } from '@/app/core/analytics';
import { strings } from '@/app/texts';
import { isRightToLeft } from '@/platform/layout';
import {
  colors,
  getSize,
  type IconDrawing,
  shadows,
  TarvikButton,
  TarvikText,
  useToastObstacle,
} from '@/ui-kit';
import { ListingBiddingFooter } from '../bidding/ListingBiddingFooter';
import { ContactListingOwnerButtons } from '../owner/ContactListingOwnerButtons';
import { useStartChat } from '../owner/useStartChat';
import type { ShownListing } from '../types';
import { ReservationBar } from './ReservationBar';

interface StepButtonProps {
  target: 'next' | 'previous';
  icon: IconDrawing;
  disabled: boolean;
  onPress: () => void;
}

function StepButton({ target, icon, disabled, onPress }: StepButtonProps) {
  return (
    <TarvikButton
      color="secondary"
      icon={icon}
      iconSize={35}
      disabled={disabled}
      accessibilityLabel={strings(target)}
      onPress={() => {
        logUserAction('click_interaction', { target: `${target}_listing` });
        onPress();
      }}
    />
  );
}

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
  const bar = useToastObstacle();
  const isForGuests = Boolean(listing.daily_rentable) && !isOwner;

  function contact() {
    if (isForGuests) return <GuestContact listing={listing} />;
    if (listing.biddable || isOwner) return null;
    return <ContactListingOwnerButtons listing={listing} isProjectUnit={isProjectUnit} />;
  }

  return (
    <>
      {isForGuests && <ReservationBar key={listing.id} listing={listing} />}
      <ListingBiddingFooter listing={listing} />
      <View ref={bar} style={[styles.bar, !isForGuests && shadows.xs]}>
        <StepButton target="next" icon={ChevronRight} disabled={total - 1 <= index} onPress={onNext} />
        <View style={styles.middle}>{contact()}</View>
        <StepButton
          target="previous"
          icon={ChevronLeft}
          disabled={total === 1 || index === 0}
          onPress={onPrev}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    // The next listing lies to the right in both languages, as it does for a swipe.
    flexDirection: isRightToLeft() ? 'row' : 'row-reverse',
    alignItems: 'center',
    gap: 12,
    minHeight: getSize(360, 60).height,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderTopColor: colors.GRAY_01,
    backgroundColor: colors.WHITE,
  },
  middle: { flex: 1 },
});
