import Landmark from 'lucide-react-native/icons/landmark';
import { StyleSheet, View } from 'react-native';
import { formatRiyals } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, rounded, TarvikButton, TarvikText } from '@/ui-kit';
import { type BankConfirmation, setVisibleBankPage } from './bankConfirmations';

interface BankConfirmationNoticeProps {
  confirmation: BankConfirmation;
  /** Adds a button that reopens the bank's page, for screens without such a button. */
  hasReturnButton?: boolean;
}

/**
 * Shows that a payment waits for a confirmation at the bank. Render this notice instead of the payment
 * buttons.
 */
export function BankConfirmationNotice({ confirmation, hasReturnButton }: BankConfirmationNoticeProps) {
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Landmark size={28} color={colors.BLUE_06} />
        <View style={styles.texts}>
          <TarvikText type="subtitle-3">{strings('bank_answer_awaited')}</TarvikText>
          <TarvikText type="body-2">{formatRiyals(confirmation.amount)}</TarvikText>
          <TarvikText type="body-3" color={colors.GRAY_06}>
            {strings('bank_answer_awaited_note')}
          </TarvikText>
        </View>
      </View>
      {hasReturnButton && (
        <TarvikButton
          title={strings('return_to_bank')}
          onPress={() => setVisibleBankPage(confirmation.paymentKey)}
        />
      )}
      <TarvikButton
        type="outline"
        color="attention"
        title={strings('give_up_payment')}
        onPress={() => confirmation.end()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.BLUE_01, padding: 16, gap: 12, ...rounded.md },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
});
