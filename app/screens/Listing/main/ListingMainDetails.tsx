import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { RefObject } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useCategories } from '@/app/api/categories';
import type { ListingFullDetails } from '@/app/api/listing';
import { MAX_HEIGHT, useCachedCategory } from '@/app/components/listing';
import { appConfig } from '@/app/core/config';
import { LICENSE_EXPIRED, rentPeriods, type ShownListing } from '@/app/domain';
import { CampaignButton } from '@/app/screens/Campaigns';
import { OwnerRentPayLaterButton, UserRentPayLaterButton } from '@/app/screens/RentNowPayLater';
import { strings } from '@/app/texts';
import { isRightToLeft } from '@/platform/layout';
import { BaseTarvikPressable, colors, spacing, TarvikText } from '@/ui-kit';
import { GenericLoanButton } from '../services/GenericLoanButton';
import { ExpiredLicenseNotice } from './ExpiredLicenseNotice';
import { formatCommission } from './formatCommission';
import { ListingBadges } from './ListingBadges';
import { ListingNotice } from './ListingNotice';
import { ListingPrice } from './ListingPrice';

interface ListingMainDetailsProps {
  listing: ShownListing;
  listingDetails?: ListingFullDetails | null;
  isOwner: boolean;
  scrollViewRef?: RefObject<ScrollView | null>;
  paymentsRef?: RefObject<View | null>;
  showHeader?: boolean;
  hideUnpublishedInfo?: boolean;
  isPreview?: boolean;
}

function PaymentOptionsLink({ onPress }: { onPress: () => void }) {
  const Arrow = isRightToLeft() ? ChevronLeft : ChevronRight;
  return (
    <BaseTarvikPressable accessibilityRole="button" onPress={onPress} hitSlop={10} style={styles.link}>
      <TarvikText type="body-3" fontWeight="regular" color={colors.PRIMARY_07}>
        {strings('show_payment_options')}
      </TarvikText>
      <Arrow size={16} color={colors.PRIMARY_07} />
    </BaseTarvikPressable>
  );
}

export function ListingMainDetails({
  listing,
  listingDetails,
  isOwner,
  scrollViewRef,
  paymentsRef,
  showHeader,
  hideUnpublishedInfo = false,
  isPreview,
}: ListingMainDetailsProps) {
  const category = useCachedCategory(listing.category);
  const { getMapModeFromCategory } = useCategories();
  const isForSale = getMapModeFromCategory(listing.category) === 'for_sale';
  const hasLoans = isForSale && !isPreview && !isOwner && !hideUnpublishedInfo;
  const commission = hideUnpublishedInfo ? '' : formatCommission(listing);

  function scrollToPayments() {
    const scrollView = scrollViewRef?.current as (ScrollView & { getInnerViewRef(): View }) | null;
    if (!scrollView) return;
    paymentsRef?.current?.measureLayout(scrollView.getInnerViewRef(), (_, top) =>
      scrollView.scrollTo({ y: top - MAX_HEIGHT }),
    );
  }

  return (
    <View style={[styles.block, showHeader && spacing.pt11]}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {listing.address}
          </TarvikText>
          <TarvikText type="subtitle-2" isHeading>
            {category?.[appConfig.lang]}
          </TarvikText>
        </View>
        {!isPreview && <ListingBadges listing={listing} listingDetails={listingDetails} isOwner={isOwner} />}
      </View>
      <View style={[styles.row, styles.prices]}>
        <View style={styles.texts}>
          <ListingPrice listing={listing} isHidden={hideUnpublishedInfo} />
          {commission ? (
            <TarvikText type="body-3" color={colors.GRAY_05}>
              {commission}
            </TarvikText>
          ) : null}
        </View>
        {listing.rent_period === rentPeriods.YEARLY && scrollViewRef && !hideUnpublishedInfo && (
          <PaymentOptionsLink onPress={scrollToPayments} />
        )}
      </View>
      {isOwner && listing.status === LICENSE_EXPIRED && <ExpiredLicenseNotice listing={listing} />}
      {hasLoans && <GenericLoanButton listing={listing} />}
      <ListingNotice listing={listing} isOwner={isOwner} />
      {!isPreview && (
        <>
          {!hideUnpublishedInfo && <UserRentPayLaterButton listing={listing} />}
          <OwnerRentPayLaterButton listing={listing} fields={category?.fields ?? []} />
          <CampaignButton listing={listing} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, ...spacing.px4, ...spacing.pt3, ...spacing.pb3 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-end', gap: 8 },
  // Moves the link to the payment options below the price if both don't fit on one line.
  prices: { flexWrap: 'wrap' },
  texts: { flexShrink: 1 },
  link: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
});
