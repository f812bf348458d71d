import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable, TarvikText } from '../base';
import { colors, getStorybookRtl, step } from '../theme';

/** List of rows in a drawer, separated by lines. */
export function SheetRows({ children }: { children: ReactNode }) {
  return <View style={styles.column}>{children}</View>;
}

interface SheetRowProps {
  label: string;
  onPress: () => void;
  role?: 'button' | 'radio' | 'checkbox';
  checked?: boolean;
  /** Shown at the end of the row. */
  end?: ReactNode;
  testID?: string;
  forceRtlStorybook?: boolean;
}

export function SheetRow({
  label,
  onPress,
  role = 'button',
  checked,
  end,
  testID,
  forceRtlStorybook,
}: SheetRowProps) {
  return (
    <Pressable
      testID={testID}
      role={role}
      aria-checked={checked}
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.row, getStorybookRtl(forceRtlStorybook), pressed && styles.pressed]}
    >
      <TarvikText type="subtitle-3" fontWeight="light" color={colors.GRAY_05} customStyle={styles.label}>
        {label}
      </TarvikText>
      {end}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  column: { borderColor: colors.GRAY_02, borderTopWidth: 1, paddingBottom: step(5) },
  row: {
    alignItems: 'center',
    borderBottomWidth: 1,
    borderColor: colors.GRAY_02,
    minHeight: 46,
    justifyContent: 'space-between',
    paddingHorizontal: step(5),
  },
  pressed: { backgroundColor: colors.PRIMARY_01 },
  label: { flexShrink: 1 },
});
