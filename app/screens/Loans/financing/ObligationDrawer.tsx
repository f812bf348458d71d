import { View } from 'react-native';
import { readNumber } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { BottomDrawer, TarvikButton, TarvikDropdown, TarvikTextInput } from '@/ui-kit';
import { page } from '../page';
import { nameOf, type Obligation, obligationTypes } from './obligations';

interface ObligationDrawerProps {
  visible: boolean;
  /** What has been entered so far. */
  pending: Partial<Obligation>;
  onChange: (entered: Partial<Obligation>) => void;
  onAdd: (obligation: Obligation) => void;
  onDismiss: () => void;
}

const types = () => obligationTypes.map((value) => ({ value, label: nameOf(value) }));

export function ObligationDrawer({ visible, pending, onChange, onAdd, onDismiss }: ObligationDrawerProps) {
  const { obligation_type, amount, months_remaining } = pending;
  const enter = (name: 'amount' | 'months_remaining') => (text: string) =>
    onChange({ ...pending, [name]: readNumber(text) });
  const isComplete = obligation_type && amount && months_remaining;

  return (
    <BottomDrawer visible={visible} title={strings('add_monthly_obligations')} onDismiss={onDismiss}>
      <View style={page}>
        <TarvikDropdown
          title={strings('obligation_type')}
          placeholder={strings('choose')}
          items={types()}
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
          onChangeText={enter('amount')}
        />
        <TarvikTextInput
          title={strings('months_remaining')}
          isCurrency
          keyboardType="numeric"
          valueLabel={strings('month')}
          value={String(months_remaining ?? '')}
          onChangeText={enter('months_remaining')}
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
