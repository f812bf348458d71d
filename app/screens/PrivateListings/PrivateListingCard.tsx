import { StyleSheet, View } from 'react-native';
import { useCategories } from '@/app/api/categories';
import { TarvikImage } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { formatRiyals, getBrief, getPeriod } from '@/app/domain';
import { BaseTarvikPressable, colors, rounded, TarvikShadow, TarvikText } from '@/ui-kit';
import type { PrivateListing } from './operations';

interface PrivateListingCardProps {
  listing: PrivateListing;
  onSelect: () => void;
}

export function PrivateListingCard({ listing, onSelect }: PrivateListingCardProps) {
  const { categories } = useCategories();
  const category = categories.find(({ id }) => id === listing.category);
  const image = listing.imgs?.[0];
  return (
    <TarvikShadow size="sm" containerStyle={styles.shadow}>
      <BaseTarvikPressable containerStyle={styles.card} style={styles.content} onPress={onSelect}>
        <View style={styles.picture}>
          {image && (
            <TarvikImage source={{ uri: `${appConfig.s3Images}/${image}` }} style={StyleSheet.absoluteFill} />
          )}
        </View>
        <View style={styles.texts}>
          <View style={styles.line}>
            <TarvikText fontWeight="medium" numberOfLines={1} containerStyle={styles.category}>
              {category?.[appConfig.lang]}
            </TarvikText>
            <TarvikText fontWeight="medium" color={colors.PRIMARY}>
              {`${formatRiyals(listing.price)} ${getPeriod(listing)}`.trim()}
            </TarvikText>
          </View>
          <TarvikText type="body-3" numberOfLines={1}>
            {getBrief(listing)}
          </TarvikText>
          <TarvikText type="body-3" color={colors.GRAY_05} numberOfLines={1}>
            {listing.address}
          </TarvikText>
        </View>
      </BaseTarvikPressable>
    </TarvikShadow>
  );
}

const styles = StyleSheet.create({
  shadow: { backgroundColor: colors.WHITE, ...rounded.md },
  card: { height: 250, overflow: 'hidden', ...rounded.md },
  content: { flex: 1 },
  picture: { flex: 1, backgroundColor: colors.GRAY_01 },
  texts: { gap: 2, paddingHorizontal: 12, paddingVertical: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  category: { flex: 1 },
});
