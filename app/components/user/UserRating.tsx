import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { getReviewsInfo } from '@/app/api/users';
import { toPercentage } from '@/app/core/helpers';
import { colors, TarvikStarRating, TarvikText } from '@/ui-kit';

/** Loads the rating of a user. Returns undefined if the user has no reviews. */
export function useReviewsInfo(userId?: number) {
  const { data } = useQuery({
    queryKey: ['getReviewsInfo', userId],
    queryFn: async () => (await getReviewsInfo({ user_id: userId ?? 0 })) ?? null,
    enabled: Boolean(userId),
  });
  return data?.total ? data : undefined;
}

export function UserRating({ userId }: { userId?: number }) {
  const data = useReviewsInfo(userId);
  if (!data) return null;
  return (
    <View style={styles.row} pointerEvents="none">
      <TarvikStarRating value={toPercentage(data.average)} starSize={16} />
      <TarvikText type="caption-1" color={colors.GRAY_05}>
        ({data.total})
      </TarvikText>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 6 } });
