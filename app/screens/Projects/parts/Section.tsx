import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, TarvikText } from '@/ui-kit';

interface SectionProps {
  title?: string;
  /** The content reaches from edge to edge. */
  isWide?: boolean;
  children?: ReactNode;
}

/** A part of a long page, with a line above it. */
export const Section = ({ title, isWide, children }: SectionProps) => (
  <View style={styles.section}>
    {title && (
      <TarvikText type="subtitle-3" containerStyle={styles.title}>
        {title}
      </TarvikText>
    )}
    <View style={!isWide && styles.inset}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 12, paddingVertical: 16, borderTopWidth: 1, borderTopColor: colors.GRAY_01 },
  title: { paddingHorizontal: 16 },
  inset: { paddingHorizontal: 16, gap: 12 },
});
