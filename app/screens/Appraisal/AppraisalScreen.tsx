/*
 * Shows the entry page of the appraisal section: a badge, a short text and two cards that each
 * open a form. Both cards come from one component, which derives its texts from a single
 * translation key and gets its icon and navigation call from the screen. The first card starts the
 * appraisal at its first step, the second opens the consultancy form. The page holds no state and
 * passes no params to the forms.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import ChartNoAxesCombined from 'lucide-react-native/icons/chart-no-axes-combined';
import ClipboardCheck from 'lucide-react-native/icons/clipboard-check';
import { ScrollView, StyleSheet } from 'react-native';
import { AppLayout, SectionCard } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, type IconComponent, rounded, TarvikIconContainer, TarvikText } from '@/ui-kit';

interface OfferProps {
  /**
   * The key also selects the description: 'request_real_estate_appraisal_button' leads to
   * 'request_real_estate_appraisal_button_description'. A further offer therefore needs both
   * texts.
   */
  title: 'request_real_estate_appraisal_button' | 'request_real_estate_consultancy_button';
  icon: IconComponent;
  onPress: () => void;
}

const Offer = ({ title, icon, onPress }: OfferProps) => (
  <SectionCard
    title={strings(title)}
    description={strings(`${title}_description`)}
    icon={
      <TarvikIconContainer
        icon={icon}
        iconSize={24}
        iconColor={colors.PRIMARY}
        width={44}
        height={44}
        shadow="none"
        backgroundColor={colors.GRAY_01}
      />
    }
    style={styles.offer}
    onPress={onPress}
  />
);

export function AppraisalScreen() {
  const { navigate } = useAppNavigation();
  return (
    <AppLayout headerText={strings('appraisal')} backgroundColor={colors.GRAY_01}>
      <ScrollView contentContainerStyle={styles.page}>
        <TarvikIconContainer
          icon={BadgeCheck}
          iconSize={76}
          iconColor={colors.PRIMARY}
          width={140}
          height={140}
          shadow="none"
          backgroundColor={colors.PRIMARY_01}
          borderRadius="circle"
        />
        <TarvikText type="subtitle-3" textAlign="center" containerStyle={styles.promise}>
          {strings('appraisal_description_message')}
        </TarvikText>
        <Offer
          title="request_real_estate_appraisal_button"
          icon={ClipboardCheck}
          onPress={() => navigate('AppraisalFormFirstScreen')}
        />
        <Offer
          title="request_real_estate_consultancy_button"
          icon={ChartNoAxesCombined}
          onPress={() => navigate('ConsultancyFormScreen')}
        />
      </ScrollView>
    </AppLayout>
  );
}

/**
 * `page` centers its children, so a card would shrink to the width of its content. `alignSelf:
 * 'stretch'` in `offer` overrides this for the cards, while the badge stays centered.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 12, padding: 16, paddingTop: 32 },
  promise: { marginTop: 4, marginBottom: 12 },
  offer: { ...rounded.md, alignSelf: 'stretch', backgroundColor: colors.WHITE },
});
