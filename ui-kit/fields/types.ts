import type { StyleProp, ViewStyle } from 'react-native';
import type { IconDrawing } from '../base';

export interface FieldProps {
  title?: string;
  /** Drawn before the title. */
  icon?: IconDrawing;
  disabled?: boolean;
  errorMessage?: string;
  showErrorMessage?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Name of a colour family; its lightest shade is used. */
  background?: string;
  forceRtlStorybook?: boolean;
}
