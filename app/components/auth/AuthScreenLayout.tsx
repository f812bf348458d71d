import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, FormBody, getSize, spacing, TarvikText, TopAppBar } from '@/ui-kit';
import type { FormFrame } from '../form';

interface AuthScreenLayoutProps {
  form?: FormFrame;
  title: string;
  subtitle: string;
  children?: ReactNode;
  footer?: ReactNode;
}

export function AuthScreenLayout({ form, title, subtitle, children, footer }: AuthScreenLayoutProps) {
  return (
    <View style={styles.screen}>
      <TopAppBar hideShadow />
      <FormBody scrollViewRef={form?.fieldRegistry.scrollViewRef} contentContainerStyle={spacing.px4}>
        <TarvikText type="headline-5" isHeading>
          {title}
        </TarvikText>
        <TarvikText type="body-1" customStyle={styles.subtitle}>
          {subtitle}
        </TarvikText>
        {children}
        <View style={{ height: getSize(360, 220).height }} />
        {footer}
      </FormBody>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.WHITE },
  subtitle: { marginTop: 4, marginBottom: 24 },
});
