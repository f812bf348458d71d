import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { colors, transparentColor } from '../theme';

const softShadow = (alpha: number, blur: number, x: number, y: number): ViewStyle => ({
  boxShadow: `${x}px ${y}px ${blur}px ${transparentColor(colors.GRAY_09, alpha)}`,
});

const SHADOWS = {
  none: undefined,
  xs: softShadow(0.08, 10, 3, 1),
  sm: softShadow(0.11, 12, 3, 2),
  md: softShadow(0.15, 18, 5, 5),
  lg: softShadow(0.21, 25, 6, 8),
  xl: softShadow(0.29, 30, 6, 10),
};

interface TarvikShadowProps extends Pick<ViewProps, 'accessibilityRole' | 'onLayout'> {
  size: keyof typeof SHADOWS;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function TarvikShadow({ size, containerStyle, children, ...view }: TarvikShadowProps) {
  return (
    <View {...view} style={[SHADOWS[size], containerStyle]}>
      {children}
    </View>
  );
}
