import Link from 'lucide-react-native/icons/link';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionCard, useOnReturnToScreen } from '@/app/components';
import { CalendarWithPricing, useSpecialPricing } from '@/app/components/booking';
import { ListingScreenDivider } from '@/app/components/listing';
import { InlineRequestError } from '@/app/components/lists';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { ActionSheet, colors, Loader, rounded } from '@/ui-kit';

function PriceCalendar({ listing }: { listing: ShownListing }) {
  const { navigate } = useAppNavigation();
  const pricing = useSpecialPricing({ listing });
  // Reloads the prices when the owner returns to this screen, because a guest may have booked meanwhile.
  useOnReturnToScreen(pricing.request.retry);
  const [isOpen, setIsOpen] = useState(false);
  const items = [
    { label: strings('edit_price'), action: () => navigate('EditDailyPricingScreen', { listing }) },
    {
      label: strings('reserved_days'),
      action: () => navigate('OwnerBookingDateSelectionScreen', { listing }),
    },
    {
      label: strings('occasions_day_price'),
      action: () => navigate('SpecialDaysPricingScreen', { listing }),
    },
  ];
  return (
    <View>
      <CalendarWithPricing {...pricing} onDayPressed={() => setIsOpen(true)} />
      <InlineRequestError request={pricing.request} />
      {pricing.isLoading && <Loader overlay />}
      <ActionSheet
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        title={strings('options')}
        items={items}
      />
    </View>
  );
}

interface DailyPricesProps {
  listing: ShownListing;
  isDailyRentable: boolean;
}

/** Shows the prices of a daily rental's upcoming nights, with options to change them. */
export function DailyPrices({ listing, isDailyRentable }: DailyPricesProps) {
  const { navigate } = useAppNavigation();
  if (!isDailyRentable) return null;
  return (
    <View>
      <PriceCalendar listing={listing} />
      <SectionCard
        title={strings('referral_link_button_title')}
        description={strings('referral_link_button_subtitle')}
        icon={<Link size={24} color={colors.BLUE} />}
        showArrow
        onPress={() => navigate('ReferralLinkDisplayScreen', { listingId: listing.id })}
        style={styles.card}
      />
      <ListingScreenDivider />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { margin: 16, borderWidth: 1, borderColor: colors.GRAY_02, ...rounded.md },
});
