import { ScrollView, StyleSheet } from 'react-native';
import { AppLayout, SubmitButton } from '@/app/components';
import { useAppNavigation, useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, TarvikText } from '@/ui-kit';
import { CampaignSteps } from './CampaignSteps';
import { PromotionBenefits } from './PromotionBenefits';

export function AddCampaignLandingScreen() {
  const { navigate } = useAppNavigation();
  const { listing } = useAppRoute<'AddCampaignLandingScreen'>().params ?? {};
  return (
    <AppLayout headerText={strings('promote_listing')}>
      <ScrollView style={styles.body} contentContainerStyle={styles.content}>
        <TarvikText type="body-1">{strings('campaign_steps')}</TarvikText>
        <CampaignSteps />
        <TarvikText type="subtitle-2" textAlign="center">
          {strings('benefits_of_promotion')}
        </TarvikText>
        <PromotionBenefits />
      </ScrollView>
      <SubmitButton
        title={strings('start_service')}
        onPress={() =>
          listing ? navigate('AddCampaignForm', { listing }) : navigate('CampaignListingSelectionScreen')
        }
      />
    </AppLayout>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: colors.GRAY_01 },
  content: { gap: 24, padding: 16 },
});
