import type { StyleProp, ViewStyle } from 'react-native';
import type { IconComponent } from '../base';

export interface FieldProps {
  title?: string;
  /** Shown before the title. */
  icon?: IconComponent;
  disabled?: boolean;
  errorMessage?: string;
  showErrorMessage?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Name of a color such as "gray". The lightest shade is used. */
  background?: string;
  forceRtlStorybook?: boolean;
}
