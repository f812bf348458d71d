import { StyleSheet, View } from 'react-native';
import { BottomDrawer } from '../drawers';
import { kitText } from '../handle';
import { step } from '../theme';
import { TarvikWheelPicker } from '../wheel-picker';
import type { NumberOption } from './choices';

interface Wheel {
  part: 'day' | 'month' | 'year' | 'hour' | 'minute' | 'meridiem';
  items: NumberOption[];
  value: number;
  onChange: (value: number) => void;
}

export interface WheelsDrawerProps {
  title: string;
  visible: boolean;
  onDismiss: () => void;
  confirmText?: string;
  /** Called when the user confirms, before `onDismiss`. */
  onConfirm: () => void;
  wheels: Wheel[];
}

export function WheelsDrawer({
  title,
  visible,
  onDismiss,
  confirmText = kitText('ok'),
  onConfirm,
  wheels,
}: WheelsDrawerProps) {
  return (
    <BottomDrawer
      visible={visible}
      onDismiss={onDismiss}
      title={title}
      confirmText={confirmText}
      onConfirm={() => {
        onConfirm();
        onDismiss();
      }}
    >
      <View style={styles.row}>
        {wheels.map(({ part, items, value, onChange }) => (
          <View key={part} style={styles.wheel}>
            <TarvikWheelPicker
              accessibilityLabel={part === 'meridiem' ? 'AM / PM' : kitText(part)}
              testID={`wheel-${part}`}
              items={items}
              value={items.find((item) => item.value === value)}
              onChangeValue={(option) => onChange(Number(option.value))}
            />
          </View>
        ))}
      </View>
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingBottom: step(5), paddingTop: step(3) },
  wheel: { flex: 1 },
});
