import type { ReactNode } from 'react';
import { View } from 'react-native';
import { TarvikFieldTitle } from './TarvikFieldTitle';
import type { FieldProps } from './types';
import { WithError } from './WithError';

interface StackedFieldProps extends FieldProps {
  children: ReactNode;
}

export function StackedField({ children, containerStyle, ...field }: StackedFieldProps) {
  return (
    <View style={containerStyle}>
      <TarvikFieldTitle {...field} />
      <WithError {...field}>{children}</WithError>
    </View>
  );
}
