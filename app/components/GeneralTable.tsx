import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, rounded, TarvikText, TwoToneTable } from '@/ui-kit';

interface GeneralTableProps {
  title: TranslationKey;
  /** Illustration next to the title. */
  illustration?: ReactNode;
  /** Rows without a value are not shown. */
  rows: readonly (readonly [label: TranslationKey, value?: string | false])[];
  valueColor?: string;
}

/** Shows a table with labels in one column and values in the other. */
export const GeneralTable = ({ title, illustration, rows, valueColor }: GeneralTableProps) => (
  <View style={styles.titled}>
    <View style={styles.title}>
      <TarvikText type="subtitle-3">{strings(title)}</TarvikText>
      {illustration}
    </View>
    <TwoToneTable containerStyle={styles.table}>
      {rows.map(
        ([label, value]) =>
          value && (
            <View key={label} accessible style={styles.row}>
              <TarvikText type="body-3" color={colors.GRAY_05} containerStyle={styles.half}>
                {strings(label)}
              </TarvikText>
              <TarvikText type="body-2" fontWeight="medium" color={valueColor} containerStyle={styles.half}>
                {value}
              </TarvikText>
            </View>
          ),
      )}
    </TwoToneTable>
  </View>
);

const styles = StyleSheet.create({
  titled: { gap: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  table: { borderWidth: 1, borderColor: colors.GRAY_02, overflow: 'hidden', ...rounded.sm },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  half: { flex: 1 },
});
