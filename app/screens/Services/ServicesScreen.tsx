import BadgePercent from 'lucide-react-native/icons/badge-percent';
import Building2 from 'lucide-react-native/icons/building-2';
import Crown from 'lucide-react-native/icons/crown';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Smartphone from 'lucide-react-native/icons/smartphone';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppLayout, BottomTabsFiller, CardSection } from '@/app/components';
import {
  AppVersionText,
  CompanyCertificateButtons,
  getShareAppMenuItem,
  getSocialAccountLinks,
  SocialIcons,
} from '@/app/components/about';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, TopAppBar } from '@/ui-kit';
import { CustomerServiceButton } from './CustomerServiceButton';
import { LanguageSwitch } from './LanguageSwitch';
import { ServiceOfferCard } from './ServiceOfferCard';

export function ServicesScreen() {
  const { navigate } = useAppNavigation();
  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={<TopAppBar text={strings('services')} right={<LanguageSwitch />} />}
    >
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <CustomerServiceButton />
        <View style={styles.offers}>
          <ServiceOfferCard
            title="subscriptions"
            icon={Crown}
            onPress={() => navigate('MarketerPackagesScreen')}
          />
          <ServiceOfferCard
            title="rent_sale_commission"
            icon={BadgePercent}
            onPress={() => navigate('OwnersFeesScreen')}
          />
          <ServiceOfferCard
            title="developers_services"
            icon={Building2}
            onPress={() => openUrl(appConfig.redServiceUrl)}
          />
        </View>
        <CardSection
          title="services"
          icon={LayoutGrid}
          rows={[
            { label: 'today_ads', onPress: () => navigate('FeaturedListingsScreen') },
            { label: 'lease_contracts', onPress: () => navigate('LeaseContract') },
            { label: 'user_searches', onPress: () => navigate('UserSearchesScreen') },
          ]}
        />
        <CardSection
          title="tarvik_app"
          icon={Smartphone}
          rows={[
            { label: 'tarvikBlog', onPress: () => openUrl(appConfig.blogUri) },
            { label: 'legal_docs', onPress: () => navigate('LegalDocsScreen') },
          ]}
        />
        <SocialIcons
          links={[getShareAppMenuItem(), ...getSocialAccountLinks()]}
          size={40}
          style={styles.social}
        />
        <CompanyCertificateButtons onPressLicense={() => openUrl(appConfig.tarvik_fal_license)} />
        <AppVersionText />
        <BottomTabsFiller />
      </ScrollView>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 12 },
  offers: { flexDirection: 'row', justifyContent: 'space-between' },
  social: { width: '75%', justifyContent: 'space-evenly' },
});
