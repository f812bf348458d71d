import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getStorybookRtl } from '../theme';
import { TarvikFieldErrorMessage } from './TarvikFieldErrorMessage';
import { TarvikFieldTitle } from './TarvikFieldTitle';
import type { FieldProps } from './types';
import { FieldErrorProvider } from './WithError';

interface SideBySideFieldProps extends FieldProps {
  children: ReactNode;
}

/** Shows title and control in two equal columns, and the error message below the control. */
export function SideBySideField({ children, containerStyle, ...field }: SideBySideFieldProps) {
  const row = getStorybookRtl(field.forceRtlStorybook);
  return (
    <FieldErrorProvider {...field}>
      <View style={containerStyle}>
        <View style={[row, styles.centered]}>
          <View style={styles.column}>
            <TarvikFieldTitle {...field} fieldType="horizontal" />
          </View>
          <View style={styles.column}>{children}</View>
        </View>
        <View style={row}>
          <View style={styles.column} />
          <View style={styles.column}>
            <TarvikFieldErrorMessage {...field} />
          </View>
        </View>
      </View>
    </FieldErrorProvider>
  );
}

const styles = StyleSheet.create({
  centered: { alignItems: 'center' },
  column: { flex: 1 },
});
