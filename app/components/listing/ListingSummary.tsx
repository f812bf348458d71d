import equal from 'fast-deep-equal';
import Sparkles from 'lucide-react-native/icons/sparkles';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ecensGATracker } from '@/app/api/analytics';
import { logScreen } from '@/app/core/analytics';
import { isDailyRentCategories } from '@/app/core/helpers';
import { type RouteName, useAppNavigation } from '@/app/core/navigation';
import { appStore } from '@/app/core/store';
import { type ElasticListing, isListingFromProject, LICENSE_EXPIRED } from '@/app/domain';
import { useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, spacing, TarvikShadow, TarvikText } from '@/ui-kit';
import { ListingCard, type ListingCardProps } from './ListingCard';
import { isLastUpdateInPast, RefreshIcon } from './RefreshIcon';
import { RestoreListingButton } from './RestoreListingButton';

export interface ListingSummaryProps extends ListingCardProps {
  /**
   * If true, the "next" and "previous" buttons of an opened listing follow `listings`. Otherwise they follow
   * the search results.
   */
  single?: boolean;
  listings?: ElasticListing[];
  backTo?: RouteName;
  /** Called when the row is pressed, instead of opening the listing. */
  onSelect?: (listing: ElasticListing) => void;
  disabled?: boolean;
  expired?: boolean;
  /** Called when the user has restored this expired listing. */
  onRestore?: () => void;
  showRefresh?: boolean;
}

function useOpenListing(
  { listing, single, listings, backTo, onSelect }: ListingSummaryProps,
  isOwner: boolean,
) {
  const { push } = useAppNavigation();

  return () => {
    if (onSelect) return onSelect(listing);
    logScreen(`Listing-${listing.id}`, 'Listing Details');
    const neighbours = single ? listings : appStore.getState().listing.list;
    if (isListingFromProject(listing)) {
      const projectId = listing.project_id;
      ecensGATracker().logSelectItem(listing, `project-${projectId}`);
      return push('ProjectUnitDetailScreen', { projectId, listing, listings: neighbours });
    }
    ecensGATracker().logSelectItem(listing);
    push(isOwner ? 'OwnerListingScreen' : 'ListingScreen', {
      listing,
      backTo,
      listings: neighbours,
    });
  };
}

function FeaturedBadge({ isDailyRent }: { isDailyRent: boolean }) {
  const color = isDailyRent ? colors.BLUE : colors.PRIMARY;
  return (
    <View
      pointerEvents="none"
      style={[styles.featured, { backgroundColor: isDailyRent ? colors.BLUE_01 : colors.PRIMARY_01 }]}
    >
      <Sparkles size={12} color={color} />
      <TarvikText type="caption-2" color={color}>
        {strings('featured')}
      </TarvikText>
    </View>
  );
}

function ExpiredLicenseBadge() {
  return (
    <View pointerEvents="none" style={styles.expired}>
      <TarvikText fontWeight="regular" color={colors.RED_05} customStyle={styles.expiredText}>
        {strings('ad_status_10')}
      </TarvikText>
    </View>
  );
}

function Row(props: ListingSummaryProps) {
  const { listing, disabled, expired, showRefresh = true } = props;
  const isOwner = useUser().isListingOwner(listing);
  // Stores the id instead of a boolean, because a list can reuse this row for another listing.
  const [refreshedId, setRefreshedId] = useState<number>();
  const open = useOpenListing(props, isOwner);
  const isLicenseExpired = expired && listing.status === LICENSE_EXPIRED;

  return (
    <TarvikShadow size="xs" containerStyle={styles.row}>
      <BaseTarvikPressable
        containerStyle={styles.frame}
        disabled={disabled}
        onPress={disabled ? undefined : open}
      >
        <ListingCard
          listing={listing}
          showDistance={props.showDistance}
          currentLocation={props.currentLocation}
          cardTitle={props.cardTitle}
          isFeedList={props.isFeedList}
        />
      </BaseTarvikPressable>
      {isLicenseExpired && <ExpiredLicenseBadge />}
      {expired && !isLicenseExpired && refreshedId !== listing.id && (
        <RestoreListingButton
          key={listing.id}
          listing={listing}
          setJustRefreshed={(isRefreshed) => {
            setRefreshedId(isRefreshed ? listing.id : undefined);
            if (isRefreshed) props.onRestore?.();
          }}
        />
      )}
      {Boolean(listing.sov_campaign_id) && (
        <FeaturedBadge isDailyRent={isDailyRentCategories(listing.category)} />
      )}
      {!expired && showRefresh && isOwner && isLastUpdateInPast(listing) && (
        <RefreshIcon key={listing.id} listing={listing} />
      )}
    </TarvikShadow>
  );
}

/**
 * Compares `listings` only by reference. Comparing the whole array in every row would take longer than
 * rendering the row.
 */
export const ListingSummary = memo(Row, ({ listings: before, ...props }, { listings: after, ...next }) => {
  return before === after && equal(props, next);
});

const styles = StyleSheet.create({
  row: {
    borderRadius: 12,
    marginHorizontal: spacing.px4.paddingHorizontal,
    marginVertical: spacing.py2.paddingVertical,
  },
  frame: { borderRadius: 12, backgroundColor: colors.WHITE },
  featured: {
    position: 'absolute',
    top: 6,
    end: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderRadius: 4,
  },
  expired: {
    position: 'absolute',
    top: 20,
    end: 20,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: colors.RED_01,
  },
  expiredText: { fontSize: 11 },
});
