import { StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import type { PlannedRoute } from './plannedRoutes';
import { plannedTitles } from './plannedTitles';

// "CRMTaskDetailsScreen" reads "CRM Task Details".
const inWords = (route: string) => route.replace(/Screen$/, '').replace(/\B(?=[A-Z][a-z])/g, ' ');

export function PlannedScreen() {
  const { name } = useAppRoute();
  const title = plannedTitles[name as PlannedRoute];
  return (
    <AppLayout headerText={title ? strings(title) : inWords(name)}>
      <View style={styles.middle}>
        <TarvikText color={colors.GRAY_05} textAlign="center">
          {strings('not_available_yet')}
        </TarvikText>
      </View>
    </AppLayout>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, padding: 24, justifyContent: 'center' } });
