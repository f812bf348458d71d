import Pause from 'lucide-react-native/icons/pause';
import Play from 'lucide-react-native/icons/play';
import Rocket from 'lucide-react-native/icons/rocket';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pauseBoostingAd, resumeBoostingAd } from '@/app/api/listing';
import { useSubmit } from '@/app/components';
import type { ListingSectionProps } from '@/app/screens/Listing';
import { strings } from '@/app/texts';
import { colors, rounded, TarvikButton, TarvikText } from '@/ui-kit';

type ListingBoostProps = Pick<ListingSectionProps, 'listing' | 'listingDetails' | 'refetchListingDetails'>;

/**
 * Shows a paid promotion, with a button to pause or resume it. The server sends progress data to the owner
 * only while the promotion is running.
 */
export function ListingBoost({ listing, listingDetails, refetchListingDetails }: ListingBoostProps) {
  const { current = null, target = null } = listingDetails?.boostingProgress ?? {};
  const isCounted = current !== null && target !== null;
  // The progress data shows whether the promotion is running, but office members never get this data. For
  // them, the promotion counts as paused until they press the resume button.
  const [isResumed, setIsResumed] = useState(false);
  const isRunning = refetchListingDetails ? isCounted : isResumed;
  const change = isRunning ? pauseBoostingAd : resumeBoostingAd;
  const { submit, isPending } = useSubmit(['changeBoost', listing.id], async () => {
    await change(listing.id);
    setIsResumed(!isRunning);
    await refetchListingDetails?.();
  });

  if (!listing.boosted) return null;
  return (
    <View style={styles.box}>
      <Rocket size={24} color={colors.PRIMARY} />
      <View style={styles.texts}>
        <TarvikText type="body-1" fontWeight="medium">
          {strings('promote_ad')}
        </TarvikText>
        {isCounted && (
          <TarvikText type="body-3" color={colors.GRAY_05}>
            {strings('boosted_views_count', { total: target, current })}
          </TarvikText>
        )}
      </View>
      <TarvikButton
        type="outline"
        title={strings(isRunning ? 'pause' : 'resume')}
        icon={isRunning ? Pause : Play}
        loading={isPending}
        onPress={submit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    padding: 12,
    backgroundColor: colors.PRIMARY_01,
    ...rounded.md,
  },
  texts: { flex: 1 },
});
