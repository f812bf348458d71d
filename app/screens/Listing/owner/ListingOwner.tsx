import ShieldAlert from 'lucide-react-native/icons/shield-alert';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListingTitle } from '@/app/components/listing';
import { UserImage, UserRating } from '@/app/components/user';
import { useAppNavigation } from '@/app/core/navigation';
import type { ShownListing } from '@/app/domain';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, rounded, spacing, TarvikText } from '@/ui-kit';
import { ContactListingOwnerButtons } from './ContactListingOwnerButtons';

const tips = [
  'awareness_1',
  'awareness_2',
  'awareness_3',
  'awareness_4',
  'awareness_5',
  'awareness_6',
] as const;
const HIDDEN_PROFILE = 2;

function SafetyTip() {
  const [tip] = useState(() => tips[Math.floor(Math.random() * tips.length)]);
  return (
    <View style={styles.tip}>
      <ShieldAlert size={18} color={colors.YELLOW_06} />
      <TarvikText type="body-3" fontWeight="regular" color={colors.YELLOW_09} customStyle={styles.tipText}>
        {strings(tip)}
      </TarvikText>
    </View>
  );
}

export function ListingOwner({ listing, isOwner }: { listing: ShownListing; isOwner?: boolean }) {
  const { navigate } = useAppNavigation();
  const { user, user_id } = listing;
  return (
    <View>
      <ListingTitle>{strings('ad_detail_owner')}</ListingTitle>
      <View style={styles.block}>
        <View style={styles.person}>
          <BaseTarvikPressable
            containerStyle={styles.picture}
            accessibilityRole="button"
            accessibilityLabel={user?.name || strings('ad_detail_owner')}
            disabled={listing.premium === HIDDEN_PROFILE}
            onPress={() => navigate('ProfileScreen', { user_id })}
          >
            <UserImage user={user} size={60} />
          </BaseTarvikPressable>
          <View style={styles.name}>
            <TarvikText type="subtitle-3">{user?.name}</TarvikText>
            <UserRating userId={user_id} />
          </View>
        </View>
        {!listing.biddable && <ContactListingOwnerButtons listing={listing} isOwner={isOwner} />}
        {!listing.daily_rentable && <SafetyTip />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { ...spacing.px4, gap: 16 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { borderRadius: 30 },
  name: { flex: 1, gap: 2 },
  tip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    backgroundColor: colors.YELLOW_01,
    ...rounded.sm,
    ...spacing.p3,
  },
  tipText: { flex: 1 },
});
