import BookOpen from 'lucide-react-native/icons/book-open';
import House from 'lucide-react-native/icons/house';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Mail from 'lucide-react-native/icons/mail';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import {
  AppVersionText,
  CompanyCertificateButtons,
  getShareAppMenuItem,
  getSocialAccountLinks,
  SocialIcons,
} from '@/app/components/about';
import { openMailToSupport } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, getSize, TopAppBar } from '@/ui-kit';
import { ContactUsItem } from './ContactUsItem';
import { Partners } from './Partners';
import { SupportButton } from './SupportButton';

export function ContactUsScreen() {
  const { navigate } = useAppNavigation();
  const mail = { label: strings('email'), icon: Mail, onPress: openMailToSupport };
  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={<TopAppBar text={strings('contact_us')} right={<SupportButton />} />}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <ContactUsItem
          title={strings('adsFees')}
          subtitle={strings('adsFeesDetails')}
          icon={ReceiptText}
          onPress={() => navigate('PackagesAndSubscriptionsScreen')}
        />
        <ContactUsItem
          title={strings('tarvik_app_guide')}
          subtitle={strings('tarvik_app_guide_details')}
          icon={BookOpen}
          onPress={() => navigate('TarvikFAQScreen')}
        />
        <ContactUsItem
          title={strings('tarvik_app_services')}
          subtitle={strings('tarvik_app_services_details')}
          icon={LayoutGrid}
          onPress={() => navigate('TarvikServicesPDFScreen')}
        />
        <View style={styles.version}>
          <House {...getSize(45, 45)} color={colors.PRIMARY} />
          <AppVersionText />
        </View>
        <SocialIcons
          links={[...getSocialAccountLinks(), mail, getShareAppMenuItem()]}
          size={32}
          style={styles.social}
        />
        <Partners />
        <View style={styles.line} />
        <CompanyCertificateButtons />
      </ScrollView>
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 12, paddingBottom: 32 },
  version: { alignItems: 'center', gap: 4 },
  social: { gap: 10 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: colors.GRAY_03 },
});
