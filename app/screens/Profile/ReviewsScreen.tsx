import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';
import { UserReviews } from './UserReviews';

export function ReviewsScreen() {
  const { user } = useAppRoute<'ReviewsScreen'>().params;
  return (
    <AppLayout headerText={strings('reviews')} backgroundColor={colors.GRAY_01}>
      <View style={styles.body}>
        <UserReviews userId={user.user_id} />
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({ body: { flex: 1, paddingVertical: 8 } });
