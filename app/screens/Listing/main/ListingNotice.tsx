import { StyleSheet, View } from 'react-native';
import { appConfig } from '@/app/core/config';
import type { ShownListing } from '@/app/domain';
import { useUser } from '@/app/state';
import { colors, rounded, spacing, TarvikText } from '@/ui-kit';

/** Shows the server's notice about a listing. Owners, subscribers, and other users get different texts. */
export function ListingNotice({ listing, isOwner }: { listing: ShownListing; isOwner: boolean }) {
  const { isSubscribed } = useUser();
  const audience = isSubscribed ? 'for_subscriber' : 'for_searcher';
  const notice = listing.alert_box?.[isOwner ? 'for_listing_owner' : audience];
  const text = appConfig.lang === 'ar' ? notice?.msg_ar : notice?.msg_en;
  if (!notice?.show || !text) return null;
  return (
    <View style={styles.box}>
      <TarvikText type="body-3" fontWeight="regular">
        {text}
      </TarvikText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...spacing.mt3,
    ...spacing.p3,
    ...rounded.sm,
    borderWidth: 1,
    borderColor: colors.YELLOW,
    backgroundColor: colors.YELLOW_01,
  },
});
