import CircleMinus from 'lucide-react-native/icons/circle-minus';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useMarkUnsavedInput } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, TarvikButton, TarvikFieldTitle, TarvikText, TwoToneTable } from '@/ui-kit';
import { AddObligationDrawer } from './AddObligationDrawer';
import { formatObligationTerms, getFinancialObligationLabel, type Obligation } from './obligations';

interface ObligationsInputProps {
  value: readonly Obligation[];
  onChange: (obligations: Obligation[]) => void;
}

const EMPTY_OBLIGATION: Partial<Obligation> = {};

/** Lists the monthly payments that the applicant already has, with buttons to add and remove them. */
export function ObligationsInput({ value, onChange }: ObligationsInputProps) {
  const [isAdding, setIsAdding] = useState(false);
  const [pending, setPending] = useState(EMPTY_OBLIGATION);
  useMarkUnsavedInput(pending);

  function add(obligation: Obligation) {
    onChange([...value, obligation]);
    setPending(EMPTY_OBLIGATION);
    setIsAdding(false);
  }

  return (
    <View style={styles.list}>
      <TarvikFieldTitle title={strings('monthly_obligations')} />
      <TwoToneTable firstRowIsWhite>
        {value.map((obligation, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: obligations have no id, and two of them may be equal
          <View key={index} style={styles.row}>
            <View style={styles.texts}>
              <TarvikText type="body-2">{getFinancialObligationLabel(obligation.obligation_type)}</TarvikText>
              <TarvikText type="body-3" color={colors.GRAY_05}>
                {formatObligationTerms(obligation)}
              </TarvikText>
            </View>
            <ClickableIcon
              icon={CircleMinus}
              size={30}
              color={colors.RED}
              accessibilityLabel={[
                strings('remove'),
                getFinancialObligationLabel(obligation.obligation_type),
                formatObligationTerms(obligation),
              ].join(' ')}
              onPress={() => onChange(value.filter((other) => other !== obligation))}
            />
          </View>
        ))}
      </TwoToneTable>
      <TarvikButton
        type="outline"
        icon={Plus}
        iconSize={20}
        title={strings('add_monthly_obligations')}
        onPress={() => setIsAdding(true)}
      />
      <AddObligationDrawer
        visible={isAdding}
        pending={pending}
        onChange={setPending}
        onAdd={add}
        onDismiss={() => setIsAdding(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 4 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 6 },
  texts: { flex: 1 },
});
