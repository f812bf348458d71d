import BadgeCheck from 'lucide-react-native/icons/badge-check';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { colors, TarvikIconContainer } from '@/ui-kit';
import { useOpenVatCertificate } from './useOpenVatCertificate';

/**
 * Shows buttons for the company's VAT certificate and its broker license. Without `onPressLicense`, the
 * license button does nothing.
 */
export function CompanyCertificateButtons({ onPressLicense }: { onPressLicense?: () => void }) {
  const openVatCertificate = useOpenVatCertificate();
  return (
    <View style={styles.row}>
      <TarvikIconContainer
        accessibilityLabel={strings('tarvik_vat_title')}
        icon={ReceiptText}
        iconSize={28}
        iconColor={colors.PRIMARY}
        width={50}
        height={50}
        backgroundColor={colors.WHITE}
        onPress={openVatCertificate}
      />
      <TarvikIconContainer
        accessibilityLabel={strings('fal_license')}
        icon={BadgeCheck}
        iconSize={28}
        iconColor={colors.WHITE}
        width={45}
        height={45}
        backgroundColor={colors.PRIMARY}
        onPress={onPressLicense}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
});
