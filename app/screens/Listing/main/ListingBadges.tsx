import BadgeCheck from 'lucide-react-native/icons/badge-check';
import { StyleSheet, View } from 'react-native';
import type { ListingFullDetails } from '@/app/api/listing';
import { LICENSE_EXPIRED, type ShownListing } from '@/app/domain';
import { asTranslationKey, strings } from '@/app/texts';
import { colors, rounded, spacing, TarvikText } from '@/ui-kit';

interface ListingBadgesProps {
  listing: ShownListing;
  listingDetails?: ListingFullDetails | null;
  isOwner: boolean;
}

function Badge({ text, color }: { text: string; color: string }) {
  return (
    <View style={[styles.badge, { borderColor: color }]}>
      <TarvikText type="caption-1" fontWeight="regular" color={color}>
        {text}
      </TarvikText>
    </View>
  );
}

export function ListingBadges({ listing, listingDetails, isOwner }: ListingBadgesProps) {
  const { gh_id, status } = listing;
  const isPaid = Boolean(listingDetails?.paid);
  const hasStatus = isOwner && Boolean(status) && status !== LICENSE_EXPIRED;
  if (!gh_id && !isPaid && !hasStatus) return null;
  return (
    <View style={styles.column}>
      {Boolean(gh_id) && <Badge text={strings('listing_with_gh_id_msg')} color={colors.BLUE_07} />}
      {hasStatus && <Badge text={strings(asTranslationKey(`ad_status_${status}`))} color={colors.RED} />}
      {isPaid && (
        <View style={styles.paid}>
          <BadgeCheck size={18} color={colors.PRIMARY} />
          <TarvikText type="body-3">{strings('paid')}</TarvikText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: 6, maxWidth: '45%' },
  badge: { ...rounded.xs, ...spacing.px2, borderWidth: 1 },
  paid: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
