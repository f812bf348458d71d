import { StyleSheet, View } from 'react-native';
import { toPercentage } from '@/app/core/helpers';
import type { Review } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, getSize, rounded, TarvikShadow, TarvikStarRating, TarvikText } from '@/ui-kit';

const BEST_RATING = 5;

export const formatFiveStarReviewReasons = ({ value, reason }: Review) =>
  value === BEST_RATING && reason
    ? reason
        .split(',')
        .map((key) => strings(key as TranslationKey))
        .join(' , ')
    : '';

export function ReviewCard({ review }: { review: Review }) {
  return (
    <TarvikShadow size="xs" containerStyle={styles.card}>
      <View style={styles.reason}>
        <TarvikText type="body-3">{formatFiveStarReviewReasons(review)}</TarvikText>
      </View>
      <View style={styles.stars}>
        <TarvikStarRating value={toPercentage(Math.ceil(review.value ?? 0))} starSize={16} />
      </View>
    </TarvikShadow>
  );
}

const box = getSize(120, 30);

const styles = StyleSheet.create({
  card: {
    ...rounded.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginVertical: 6,
    padding: 12,
    backgroundColor: colors.WHITE,
  },
  reason: { flex: 1, minHeight: box.height, justifyContent: 'center' },
  stars: {
    ...rounded.sm,
    width: box.width,
    height: box.height,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.GRAY_01,
  },
});
