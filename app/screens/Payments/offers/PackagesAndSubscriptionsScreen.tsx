import Building2 from 'lucide-react-native/icons/building-2';
import FileSignature from 'lucide-react-native/icons/file-pen-line';
import HousePlus from 'lucide-react-native/icons/house';
import Users from 'lucide-react-native/icons/users';
import { ScrollView, StyleSheet } from 'react-native';
import { AppLayout, ServiceCard } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors } from '@/ui-kit';

/** Lists the packages, fees, and services that users can pay for. */
export function PackagesAndSubscriptionsScreen() {
  const { navigate } = useAppNavigation();
  const entries = [
    { title: 'offices_marketers', icon: Users, open: () => navigate('MarketerPackagesScreen') },
    { title: 'owners', icon: HousePlus, open: () => navigate('OwnersFeesScreen') },
    { title: 'ejar', icon: FileSignature, open: () => navigate('LeaseContract') },
    { title: 'developer_or_company', icon: Building2, open: () => openUrl(appConfig.redServiceUrl) },
  ] as const;
  return (
    <AppLayout headerText={strings('adsFees')} backgroundColor={colors.GRAY_01}>
      <ScrollView contentContainerStyle={styles.grid}>
        {entries.map(({ title, icon: Icon, open }) => (
          <ServiceCard
            key={title}
            title={strings(title)}
            icon={<Icon width={40} height={40} color={colors.PRIMARY} />}
            iconBackground={colors.WHITE}
            width={156}
            height={110}
            onPress={open}
          />
        ))}
      </ScrollView>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', padding: 16, rowGap: 8 },
});
