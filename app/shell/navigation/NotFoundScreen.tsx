import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';

/** Shown instead of a screen that was opened without its required params. */
export const NotFoundScreen = () => (
  <AppLayout>
    <View style={styles.middle}>
      <TarvikText color={colors.GRAY_05} textAlign="center" isHeading>
        {strings('error_not_found')}
      </TarvikText>
    </View>
  </AppLayout>
);

const styles = StyleSheet.create({ middle: { flex: 1, padding: 24, justifyContent: 'center' } });
