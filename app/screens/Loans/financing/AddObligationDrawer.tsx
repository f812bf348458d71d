import { View } from 'react-native';
import { parseNumberInput } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { BottomDrawer, TarvikButton, TarvikDropdown, TarvikTextInput } from '@/ui-kit';
import { formContentStyle } from '../formContentStyle';
import { getFinancialObligationLabel, type Obligation, obligationTypes } from './obligations';

interface AddObligationDrawerProps {
  visible: boolean;
  /** The values entered so far for the new obligation. */
  pending: Partial<Obligation>;
  onChange: (obligation: Partial<Obligation>) => void;
  onAdd: (obligation: Obligation) => void;
  onDismiss: () => void;
}

const getTypeOptions = () =>
  obligationTypes.map((value) => ({ value, label: getFinancialObligationLabel(value) }));

export function AddObligationDrawer({
  visible,
  pending,
  onChange,
  onAdd,
  onDismiss,
}: AddObligationDrawerProps) {
  const { obligation_type, amount, months_remaining } = pending;
  const changeNumber = (name: 'amount' | 'months_remaining') => (text: string) =>
    onChange({ ...pending, [name]: parseNumberInput(text) });
  const isComplete = obligation_type && amount && months_remaining;

  return (
    <BottomDrawer visible={visible} title={strings('add_monthly_obligations')} onDismiss={onDismiss}>
      <View style={formContentStyle}>
        <TarvikDropdown
          title={strings('obligation_type')}
          placeholder={strings('choose')}
          items={getTypeOptions()}
          value={obligation_type}
          onChangeValue={({ value }) =>
            onChange({ ...pending, obligation_type: value as Obligation['obligation_type'] })
          }
        />
        <TarvikTextInput
          title={strings('amount')}
          isCurrency
          keyboardType="numeric"
          valueLabel={strings('sar')}
          value={String(amount ?? '')}
          onChangeText={changeNumber('amount')}
        />
        <TarvikTextInput
          title={strings('months_remaining')}
          isCurrency
          keyboardType="numeric"
          valueLabel={strings('month')}
          value={String(months_remaining ?? '')}
          onChangeText={changeNumber('months_remaining')}
        />
        <TarvikButton
          title={strings('add')}
          disabled={!isComplete}
          onPress={() => isComplete && onAdd({ obligation_type, amount, months_remaining })}
        />
      </View>
    </BottomDrawer>
  );
}
