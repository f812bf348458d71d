import Funnel from 'lucide-react-native/icons/funnel';
import FunnelX from 'lucide-react-native/icons/funnel-x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, RadioOptionsDrawer, TarvikText } from '@/ui-kit';
import type { PointsTransaction } from './operations';

const labels = {
  all: 'all',
  charge: 'points_purchased',
  service: 'points_used',
  expiration: 'points_expired',
} as const;
export type Kind = keyof typeof labels;

export const movementsOf = (movements: PointsTransaction[], kind: Kind) =>
  movements.filter(({ type }) => kind === 'all' || type === kind);

interface HistoryFilterProps {
  movements: PointsTransaction[];
  kind: Kind;
  onChange: (kind: Kind) => void;
}

/** The heading of the history, which leads to the choice of its kinds. */
export function HistoryFilter({ movements, kind, onChange }: HistoryFilterProps) {
  const [isOpen, setIsOpen] = useState(false);
  const options = (Object.keys(labels) as Kind[]).map((value) => ({
    value,
    label: `${strings(labels[value])} (${movementsOf(movements, value).length})`,
  }));
  return (
    <View style={styles.row}>
      <TarvikText type="subtitle-2">{strings('records')}</TarvikText>
      <ClickableIcon
        icon={kind === 'all' ? Funnel : FunnelX}
        color={kind === 'all' ? colors.GRAY_05 : colors.PRIMARY}
        accessibilityLabel={strings('filter_by')}
        onPress={() => setIsOpen(true)}
      />
      <RadioOptionsDrawer
        visible={isOpen}
        title={strings('filter_by')}
        items={options}
        defaultValue="all"
        onChangeValue={({ value }) => {
          onChange(value as Kind);
          setIsOpen(false);
        }}
        onDismiss={() => setIsOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
});
