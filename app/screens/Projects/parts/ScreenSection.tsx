import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, TarvikText } from '@/ui-kit';

interface ScreenSectionProps {
  title?: string;
  /** Lets the content fill the full width, without horizontal padding. */
  isWide?: boolean;
  children?: ReactNode;
}

/** A section of a long screen, separated by a line at the top. */
export const ScreenSection = ({ title, isWide, children }: ScreenSectionProps) => (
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
