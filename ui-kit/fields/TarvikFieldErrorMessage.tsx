import { useContext } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { TarvikText } from '../base';
import { colors, step } from '../theme';
import { FieldErrorContext } from './fieldError';
import { shouldShowError } from './shouldShowError';
import type { FieldProps } from './types';

export interface ErrorMessageProps
  extends Pick<FieldProps, 'errorMessage' | 'showErrorMessage' | 'disabled'> {
  style?: StyleProp<TextStyle>;
}

export function TarvikFieldErrorMessage({
  errorMessage,
  showErrorMessage,
  disabled,
  style,
}: ErrorMessageProps) {
  const id = useContext(FieldErrorContext)?.id;
  if (!errorMessage || !shouldShowError({ errorMessage, showErrorMessage })) return null;
  return (
    <View id={id} accessibilityLiveRegion="polite">
      <TarvikText
        type="body-2"
        fontWeight="light"
        color={colors.RED_04}
        disabled={disabled}
        customStyle={[{ marginTop: step(1.5) }, style]}
      >
        {errorMessage}
      </TarvikText>
    </View>
  );
}
