import FileSignature from 'lucide-react-native/icons/file-pen-line';
import Landmark from 'lucide-react-native/icons/landmark';
import ListChecks from 'lucide-react-native/icons/list-checks';
import Receipt from 'lucide-react-native/icons/receipt';
import Ruler from 'lucide-react-native/icons/ruler';
import Search from 'lucide-react-native/icons/search';
import Star from 'lucide-react-native/icons/star';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { strings, type TranslationKey } from '@/app/texts';
import { ConfirmationDialog, colors, TarvikText } from '@/ui-kit';
import { ServiceOfferCard } from '../ServiceOfferCard';
import { toggleLanguage } from '../toggleLanguage';
import { AboutLinks } from './AboutLinks';
import { ServiceMyAdsButton } from './ServiceMyAdsButton';

const memberScreens = [
  'PackagesAndSubscriptionsScreen',
  'FeaturedListingsScreen',
  'UserSearchesScreen',
  'SurveyServiceScreen',
  'MyOrdersScreen',
] as const;
type Shortcut =
  (typeof memberScreens)[number] | 'LeaseContract' | 'HomeFinanceCalculator' | 'ContactUsScreen';

const offers = [
  { title: 'my_orders', icon: ListChecks, name: 'MyOrdersScreen' },
  { title: 'ejar', icon: FileSignature, name: 'LeaseContract' },
  { title: 'real_state_loan', icon: Landmark, name: 'HomeFinanceCalculator' },
  { title: 'user_searches', icon: Search, name: 'UserSearchesScreen' },
  { title: 'surveying_services', icon: Ruler, name: 'SurveyServiceScreen' },
] as const;

const Section = ({ title, children }: { title: TranslationKey; children: ReactNode }) => (
  <View style={styles.section}>
    <TarvikText type="subtitle-3">{strings(title)}</TarvikText>
    {children}
  </View>
);

export function ServicesModal() {
  const { navigate } = useAppNavigation();
  const { user, hasAds } = useUser();
  const [visible, setVisible] = useState(false);

  const navigateToScreen = (name: Shortcut) => () => {
    const isForMembers = (memberScreens as readonly string[]).includes(name);
    if (isForMembers && !user) navigate('LoginScreen', { returnTo: name });
    else navigate(name);
  };

  return (
    <View style={styles.modal}>
      <Section title="ads">
        <View style={styles.row}>
          {hasAds && (
            <ServiceMyAdsButton
              title={strings('today_ads')}
              icon={Star}
              onPress={navigateToScreen('FeaturedListingsScreen')}
            />
          )}
          <ServiceMyAdsButton
            title={strings('adsFees')}
            icon={Receipt}
            onPress={navigateToScreen('PackagesAndSubscriptionsScreen')}
          />
        </View>
      </Section>
      <Section title="services">
        <View style={styles.offers}>
          {offers.map(({ title, icon, name }) => (
            <ServiceOfferCard
              key={title}
              title={title}
              icon={icon}
              backgroundColor={colors.GRAY_01}
              iconBackground={colors.WHITE}
              onPress={navigateToScreen(name)}
            />
          ))}
        </View>
      </Section>
      <Section title="tarvik_sections">
        <AboutLinks onLanguage={() => setVisible(true)} onContact={navigateToScreen('ContactUsScreen')} />
      </Section>
      <ConfirmationDialog
        visible={visible}
        dismissable
        onDismiss={() => setVisible(false)}
        title={strings('change_language_msg')}
        positiveText={strings('yes')}
        onPositive={toggleLanguage}
        neutralText={strings('no')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  modal: { gap: 20, padding: 12 },
  section: { gap: 8 },
  row: { flexDirection: 'row', gap: 8 },
  offers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
});
