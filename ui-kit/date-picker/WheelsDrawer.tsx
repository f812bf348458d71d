import { StyleSheet, View } from 'react-native';
import { BottomDrawer } from '../drawers';
import { step } from '../theme';
import { TarvikWheelPicker } from '../wheel-picker';
import type { NumberOption } from './choices';

export interface Wheel {
  label: string;
  items: NumberOption[];
  value: number;
  onChange: (value: number) => void;
}

interface WheelsDrawerProps {
  title: string;
  visible: boolean;
  onDismiss: () => void;
  confirmText?: string;
  onConfirm: () => void;
  wheels: Wheel[];
}

export function WheelsDrawer({
  title,
  visible,
  onDismiss,
  confirmText = 'موافق',
  onConfirm,
  wheels,
}: WheelsDrawerProps) {
  return (
    <BottomDrawer
      visible={visible}
      onDismiss={onDismiss}
      title={title}
      confirmText={confirmText}
      onConfirm={onConfirm}
    >
      <View style={styles.row}>
        {wheels.map(({ label, items, value, onChange }) => (
          <View key={label} style={styles.wheel}>
            <TarvikWheelPicker
              accessibilityLabel={label}
              testID={`wheel-${label}`}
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
