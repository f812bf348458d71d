import CircleMinus from 'lucide-react-native/icons/circle-minus';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUnsavedInput } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, TarvikButton, TarvikFieldTitle, TarvikText, TwoToneTable } from '@/ui-kit';
import { ObligationDrawer } from './ObligationDrawer';
import { nameOf, type Obligation, termsOf } from './obligations';

interface ObligationsProps {
  value: readonly Obligation[];
  onChange: (obligations: Obligation[]) => void;
}

const NOTHING: Partial<Obligation> = {};

/** What the applicant pays each month already. */
export function Obligations({ value, onChange }: ObligationsProps) {
  const [isAdding, setIsAdding] = useState(false);
  const [pending, setPending] = useState(NOTHING);
  useUnsavedInput(pending);

  function add(obligation: Obligation) {
    onChange([...value, obligation]);
    setPending(NOTHING);
    setIsAdding(false);
  }

  return (
    <View style={styles.list}>
      <TarvikFieldTitle title={strings('monthly_obligations')} />
      <TwoToneTable firstRowIsWhite>
        {value.map((obligation, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two may be alike
          <View key={index} style={styles.row}>
            <View style={styles.texts}>
              <TarvikText type="body-2">{nameOf(obligation.obligation_type)}</TarvikText>
              <TarvikText type="body-3" color={colors.GRAY_05}>
                {termsOf(obligation)}
              </TarvikText>
            </View>
            <ClickableIcon
              icon={CircleMinus}
              size={30}
              color={colors.RED}
              accessibilityLabel={[
                strings('remove'),
                nameOf(obligation.obligation_type),
                termsOf(obligation),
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
      <ObligationDrawer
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
