import { ScrollView } from 'react-native';
import { AppLayout, CardSection } from '@/app/components';
import { useOpenVatCertificate } from '@/app/components/about';
import { appConfig } from '@/app/core/config';
import { openUrl } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { colors, spacing } from '@/ui-kit';

export function LegalDocsScreen() {
  const openVatCertificate = useOpenVatCertificate();
  return (
    <AppLayout headerText={strings('legal_docs')} backgroundColor={colors.GRAY_01}>
      <ScrollView contentContainerStyle={spacing.p3}>
        <CardSection
          rows={[
            { label: 'terms_and_conditions', onPress: () => openUrl(appConfig.termsUrl) },
            { label: 'fal_license', onPress: () => openUrl(appConfig.tarvik_fal_license) },
            { label: 'vat', onPress: openVatCertificate },
          ]}
        />
      </ScrollView>
    </AppLayout>
  );
}
