import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, TarvikText } from '@/ui-kit';

interface FactProps {
  title: string;
  value?: ReactNode;
  /** Before the value. */
  mark?: ReactNode;
}

/** A value under its name. */
export const Fact = ({ title, value, mark }: FactProps) => (
  <View style={styles.fact}>
    <TarvikText type="body-3" color={colors.GRAY_04}>
      {title}
    </TarvikText>
    <View style={styles.value}>
      {mark}
      <TarvikText type="body-2" containerStyle={styles.text}>
        {value}
      </TarvikText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  fact: { flex: 1, gap: 2 },
  value: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
});
