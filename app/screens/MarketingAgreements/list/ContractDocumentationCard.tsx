import { StyleSheet, View } from 'react-native';
import { LabelValueRow } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { numberWithCommas } from '@/app/domain';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, rounded, showDialog, TarvikText } from '@/ui-kit';
import type { MyAgreement } from '../operations';
import { agreementStatusTexts } from './agreementStatusTexts';

export function ContractDocumentationCard({ contract }: { contract: MyAgreement }) {
  const { navigate, push } = useAppNavigation();
  const { id, uuid, contract_status, wathq_property_type, property_value } = contract;
  const { label, notice } = agreementStatusTexts[contract_status ?? ''] ?? {};

  function onCardPress() {
    switch (contract_status) {
      case 'pending_wathq':
      case 'pending_agreement_information':
        // Uses `push`, because `navigate` could replace an unfinished agreement on an earlier screen.
        return push('NewContractDocumentationScreen', { id });
      case 'active':
        return navigate('PdfViewerScreen', {
          title: '',
          uri: `${appConfig.s3Url}/agents-verification/${uuid}.pdf`,
        });
      default:
        return showDialog({
          message: notice && strings(notice),
          buttons: { positive: { text: strings('ok') } },
        });
    }
  }

  return (
    <BaseTarvikPressable onPress={onCardPress} containerStyle={styles.card}>
      <View style={styles.content}>
        <TarvikText type="subtitle-3">{`${strings('agent_verification_no')} ${id}`}</TarvikText>
        <LabelValueRow label={strings('property_type')} value={wathq_property_type} />
        <LabelValueRow
          label={strings('price')}
          value={`${numberWithCommas(property_value)} ${strings('sar')}`}
        />
        {label && (
          <TarvikText type="body-3" color={colors.PRIMARY}>
            {strings(label)}
          </TarvikText>
        )}
      </View>
    </BaseTarvikPressable>
  );
}

const styles = StyleSheet.create({
  card: { ...rounded.md, backgroundColor: colors.WHITE, borderWidth: 1, borderColor: colors.GRAY_02 },
  content: { padding: 16 },
});
