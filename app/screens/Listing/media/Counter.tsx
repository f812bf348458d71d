import Images from 'lucide-react-native/icons/images';
import { StyleSheet, View } from 'react-native';
import type { ShownListing } from '@/app/domain';
import { colors, rounded, TarvikText, transparentColor } from '@/ui-kit';

export function Counter({ listing }: { listing: ShownListing }) {
  const count = (listing.imgs?.length ?? 0) + (listing.videos?.length ? 1 : 0);
  if (!count || !listing.imgs) return null;
  return (
    <View style={styles.badge} pointerEvents="none">
      <TarvikText type="body-3" fontWeight="regular" color={colors.WHITE}>
        {count}
      </TarvikText>
      <Images size={17} color={colors.WHITE} />
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    ...rounded.sm,
    position: 'absolute',
    top: 200,
    start: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 4,
    backgroundColor: transparentColor(colors.GRAY_09, 0.6),
  },
});
