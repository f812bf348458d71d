import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, getStorybookRtl, step } from '../theme';

interface TwoToneTableProps {
  /** Each child becomes a row. */
  children?: ReactNode;
  firstRowIsWhite?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  forceRtlStorybook?: boolean;
}

export function TwoToneTable({
  children,
  firstRowIsWhite = false,
  containerStyle,
  forceRtlStorybook,
}: TwoToneTableProps) {
  // Leaves out empty strings. React counts them as children, so each would add an empty row.
  const rows = Children.toArray(children).filter(Boolean);
  return (
    <View style={containerStyle}>
      {rows.map((row, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is identified by its position
          key={index}
          style={[
            styles.row,
            getStorybookRtl(forceRtlStorybook),
            (index % 2 === 0) === firstRowIsWhite && styles.white,
          ]}
        >
          {row}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    backgroundColor: colors.GRAY_01,
    minHeight: 42,
    paddingHorizontal: step(3),
  },
  white: { backgroundColor: colors.WHITE },
});
