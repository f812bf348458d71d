import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { kitText } from '../handle';
import { colors } from '../theme';

/** The platform's busy sign, with a name for those who cannot see it. */
export function Spinner(props: ActivityIndicatorProps) {
  return <ActivityIndicator accessibilityLabel={kitText('loading')} color={colors.PRIMARY} {...props} />;
}
