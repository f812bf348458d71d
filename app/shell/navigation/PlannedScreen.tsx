import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';

export function PlannedScreen() {
  const { name } = useAppRoute();
  return (
    <AppLayout headerText={name}>
      <View style={styles.middle}>
        <TarvikText color={colors.GRAY_05} textAlign="center">
          {strings('not_available_yet')}
        </TarvikText>
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, padding: 24, justifyContent: 'center' } });
