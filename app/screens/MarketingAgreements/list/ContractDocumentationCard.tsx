import { StyleSheet, View } from 'react-native';
import { ValueBeside } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { numberWithCommas } from '@/app/domain';
import { strings } from '@/app/texts';
import { BaseTarvikPressable, colors, rounded, showDialog, TarvikText } from '@/ui-kit';
import type { MyAgreement } from '../operations';
import { stages } from './statuses';

export function ContractDocumentationCard({ contract }: { contract: MyAgreement }) {
  const { navigate, push } = useAppNavigation();
  const { id, uuid, contract_status, wathq_property_type, property_value } = contract;
  const { label, notice } = stages[contract_status ?? ''] ?? {};

  function onCardPress() {
    switch (contract_status) {
      case 'pending_wathq':
      case 'pending_agreement_information':
        // Another agreement may lie half filled below the list: it stays as it is.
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
        <ValueBeside label={strings('property_type')} value={wathq_property_type} />
        <ValueBeside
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
