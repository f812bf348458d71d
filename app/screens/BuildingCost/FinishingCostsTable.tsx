import { StyleSheet, View } from 'react-native';
import { formatRiyals } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, rounded, TarvikText, TwoToneTable } from '@/ui-kit';
import type { BuildingCosts } from './operations';

const grades = [
  ['building_calculator_finishing_normal', 'building_calculator_turnkey_normal'],
  ['building_calculator_finishing_excellent', 'building_calculator_turnkey_excellent'],
  ['building_calculator_finishing_delux', 'building_calculator_turnkey_delux'],
] as const;

const Cost = ({ cost, grade }: { cost?: number; grade: TranslationKey }) => (
  <View accessible style={styles.half}>
    <TarvikText type="body-2" fontWeight="medium" color={colors.PRIMARY_07}>
      {formatRiyals(cost)}
    </TarvikText>
    <TarvikText type="body-3" color={colors.GRAY_05}>
      {`(${strings(grade)})`}
    </TarvikText>
  </View>
);

/** Shows the costs of finishing and of a turnkey house, for three quality grades. */
export const FinishingCostsTable = ({ finishing_costs, turnkey_costs }: BuildingCosts) => (
  <TwoToneTable containerStyle={styles.table}>
    <View style={styles.row}>
      {(['building_calculator_finishing', 'building_calculator_turnkey'] as const).map((heading) => (
        <TarvikText key={heading} type="subtitle-3" containerStyle={styles.half}>
          {strings(heading)}
        </TarvikText>
      ))}
    </View>
    {grades.map(([finishing, turnkey], index) => (
      <View key={finishing} style={styles.row}>
        <Cost cost={finishing_costs?.[index]} grade={finishing} />
        <Cost cost={turnkey_costs?.[index]} grade={turnkey} />
      </View>
    ))}
  </TwoToneTable>
);

const styles = StyleSheet.create({
  table: { borderWidth: 1, borderColor: colors.GRAY_02, overflow: 'hidden', ...rounded.sm },
  row: { flex: 1, flexDirection: 'row', gap: 12, paddingVertical: 8 },
  half: { flex: 1 },
});
