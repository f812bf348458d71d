import Landmark from 'lucide-react-native/icons/landmark';
import { StyleSheet, View } from 'react-native';
import { inRiyals } from '@/app/domain';
import { strings } from '@/app/texts';
import { colors, rounded, TarvikButton, TarvikText } from '@/ui-kit';
import { type BankQuestion, showBankPage } from './bank';

interface BankNoticeProps {
  question: BankQuestion;
  /** For pages that have no other button for the way back to the bank. */
  hasWayBack?: boolean;
}

/** In place of whatever else would pay for the same thing. */
export function BankNotice({ question, hasWayBack }: BankNoticeProps) {
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Landmark size={28} color={colors.BLUE_06} />
        <View style={styles.texts}>
          <TarvikText type="subtitle-3">{strings('bank_answer_awaited')}</TarvikText>
          <TarvikText type="body-2">{inRiyals(question.amount)}</TarvikText>
          <TarvikText type="body-3" color={colors.GRAY_06}>
            {strings('bank_answer_awaited_note')}
          </TarvikText>
        </View>
      </View>
      {hasWayBack && (
        <TarvikButton title={strings('return_to_bank')} onPress={() => showBankPage(question.bill)} />
      )}
      <TarvikButton
        type="outline"
        color="attention"
        title={strings('give_up_payment')}
        onPress={() => question.end()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { backgroundColor: colors.BLUE_01, padding: 16, gap: 12, ...rounded.md },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
});
