import { type StyleProp, type TextStyle, View } from 'react-native';
import { TarvikText } from '../base';
import { colors, step } from '../theme';
import { shouldShowError } from './shouldShowError';
import type { FieldProps } from './types';
import { useErrorId } from './WithError';

interface TarvikFieldErrorMessageProps
  extends Pick<FieldProps, 'errorMessage' | 'showErrorMessage' | 'disabled'> {
  style?: StyleProp<TextStyle>;
}

export function TarvikFieldErrorMessage({
  errorMessage,
  showErrorMessage,
  disabled,
  style,
}: TarvikFieldErrorMessageProps) {
  const id = useErrorId();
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
