import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { kitText } from '../handle';
import { colors } from '../theme';

/** `ActivityIndicator` with a label for screen readers. */
export function Spinner(props: ActivityIndicatorProps) {
  return <ActivityIndicator accessibilityLabel={kitText('loading')} color={colors.PRIMARY} {...props} />;
}
