import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, TopAppBar } from '@/ui-kit';

interface AppLayoutProps {
  headerText?: string;
  /** Replaces the default header. Null hides the header. */
  customHeader?: ReactNode;
  goBack?: () => void;
  backgroundColor?: string;
  hideShadow?: boolean;
  children?: ReactNode;
}

export function AppLayout({
  headerText = '',
  customHeader,
  goBack,
  backgroundColor = colors.WHITE,
  hideShadow,
  children,
}: AppLayoutProps) {
  return (
    <View style={[styles.screen, { backgroundColor }]}>
      {customHeader === undefined ? (
        <TopAppBar text={headerText} goBack={goBack} hideShadow={hideShadow} />
      ) : (
        customHeader
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
