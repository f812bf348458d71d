import Copy from 'lucide-react-native/icons/copy';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BankInitialIcon, ChoiceTile } from '@/app/components';
import { copy } from '@/app/core/helpers';
import { useAppNavigation } from '@/app/core/navigation';
import { settings } from '@/app/core/settings';
import { strings } from '@/app/texts';
import { colors, FormLayout, rounded, TarvikButton, TarvikText } from '@/ui-kit';
import { type BankCode, bankCodes, wireTransferBanks } from './banks';

const AccountRow = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <TarvikText type="body-2" fontWeight="regular">
        {label}
      </TarvikText>
      <TarvikText type="body-2" color={colors.GRAY_05}>
        {value}
      </TarvikText>
    </View>
    <TarvikButton
      type="outline"
      icon={Copy}
      title={strings('copy')}
      accessibilityLabel={`${strings('copy')}, ${label}`}
      onPress={() => copy(value)}
      containerStyle={styles.copy}
    />
  </View>
);

export function WireTransferScreen() {
  const { goBack, navigate } = useAppNavigation();
  const [bank, setBank] = useState<BankCode>('ALRAJHI');
  const { accountNumber, IBAN } = wireTransferBanks[bank];
  return (
    <FormLayout
      headerText={strings('wire_transfer')}
      progress={{ currentPage: 4, totalPages: 5 }}
      backText={strings('back')}
      nextText={strings('next')}
      onPrev={goBack}
      onNext={() => navigate('TransferFormScreen', { destinationBank: bank })}
      contentContainerStyle={styles.page}
    >
      <View role="radiogroup" aria-label={strings('wire_transfer')} style={styles.banks}>
        {bankCodes.map((code) => (
          <ChoiceTile
            key={code}
            customIcon={<BankInitialIcon nameKey={code} />}
            title={strings(code)}
            isChosen={code === bank}
            onPress={() => setBank(code)}
          />
        ))}
      </View>
      <TarvikText type="body-2">{strings('wire_transfer_title_text')}</TarvikText>
      <View style={styles.box}>
        <AccountRow label={strings('account_number')} value={accountNumber} />
        <AccountRow label={strings('account_iban')} value={IBAN} />
        <AccountRow label={strings('tax_number')} value={settings.firmTaxNumber} />
      </View>
    </FormLayout>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  banks: { flexDirection: 'row', gap: 8 },
  box: { backgroundColor: colors.WHITE, paddingHorizontal: 14, paddingVertical: 6, ...rounded.md },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  texts: { flex: 1 },
  copy: { borderWidth: 0 },
});
