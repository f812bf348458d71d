import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { colors, getSize, spacing, TarvikText, TopAppBar } from '@/ui-kit';

interface AuthScreenLayoutProps {
  title: string;
  subtitle: string;
  children?: ReactNode;
  footer?: ReactNode;
}

export function AuthScreenLayout({ title, subtitle, children, footer }: AuthScreenLayoutProps) {
  return (
    <View style={styles.screen}>
      <TopAppBar hideShadow />
      <KeyboardAvoidingView behavior="padding" style={styles.body}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={spacing.px4}>
          <TarvikText type="headline-5">{title}</TarvikText>
          <TarvikText type="body-1" customStyle={styles.subtitle}>
            {subtitle}
          </TarvikText>
          {children}
          <View style={{ height: getSize(360, 220).height }} />
          {footer}
        </ScrollView>
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  body: { flex: 1 },
  subtitle: { marginTop: 4, marginBottom: 24 },
});
