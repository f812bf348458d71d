import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, getBackgroundColor, getStorybookRtl, radius, step, twoToneBackground } from '../theme';

interface TarvikSectionsProps {
  /** Each child becomes a row. */
  children?: ReactNode;
  /** Name of a color, such as "gray", or "two-tone" for rows that alternate between gray and white. */
  background?: string;
  rowHeight?: number;
  containerStyle?: StyleProp<ViewStyle>;
  forceRtlStorybook?: boolean;
}

export function TarvikSections({
  children,
  background,
  rowHeight = 54,
  containerStyle,
  forceRtlStorybook,
}: TarvikSectionsProps) {
  const rows = Children.toArray(children);
  return (
    <View style={[styles.frame, containerStyle]}>
      {rows.map((row, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a row is identified by its position
          key={index}
          style={[
            styles.row,
            getStorybookRtl(forceRtlStorybook),
            getBackgroundColor(background === 'two-tone' ? twoToneBackground(index) : background),
            { minHeight: rowHeight },
            index === 0 && styles.first,
            index === rows.length - 1 && styles.last,
          ]}
        >
          {row}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { borderColor: colors.GRAY_02, borderRadius: radius.md, borderWidth: 1 },
  row: {
    alignItems: 'center',
    borderBottomColor: colors.GRAY_02,
    borderBottomWidth: 1,
    paddingHorizontal: step(3),
  },
  first: { borderTopEndRadius: radius.md, borderTopStartRadius: radius.md },
  last: {
    borderBottomEndRadius: radius.md,
    borderBottomStartRadius: radius.md,
    borderBottomWidth: 0,
  },
});
