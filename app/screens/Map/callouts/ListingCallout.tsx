import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ListingCard } from '@/app/components/listing';
import { deviceInfo, HMS } from '@/app/core/device';
import { useAppNavigation } from '@/app/core/navigation';
import { useAppSelector } from '@/app/core/store';
import type { ElasticListing } from '@/app/domain';
import { moveScreenReaderFocus } from '@/platform/announce';
import { BaseTarvikPressable, colors, TarvikShadow, useToastObstacle } from '@/ui-kit';

const width = deviceInfo.gmsOrHms === HMS ? '80%' : '94%';

export function ListingCallout({ bottom }: { bottom: number }) {
  const { push } = useAppNavigation();
  const { marker, open, type } = useAppSelector((state) => state.general.callout);
  const listings = useAppSelector((state) => state.listing.list);
  const card = useToastObstacle();
  const isShown = open && type === 'listing';
  // biome-ignore lint/correctness/useExhaustiveDependencies: must run again for each pressed marker
  useEffect(() => moveScreenReaderFocus(card.current), [isShown, marker]);
  if (!isShown || !marker) return null;
  const listing = marker as ElasticListing;

  return (
    <TarvikShadow size="sm" containerStyle={[styles.card, { bottom, width }]}>
      <BaseTarvikPressable
        ref={card}
        containerStyle={styles.frame}
        accessibilityRole="button"
        onPress={() => push('ListingScreen', { listing, listings })}
      >
        <ListingCard listing={listing} />
      </BaseTarvikPressable>
    </TarvikShadow>
  );
}

const styles = StyleSheet.create({
  card: { position: 'absolute', zIndex: 3, start: '3%', borderRadius: 12 },
  frame: { borderRadius: 12, backgroundColor: colors.WHITE },
});
