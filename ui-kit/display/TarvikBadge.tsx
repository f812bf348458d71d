import type { StyleProp, TextStyle } from 'react-native';
import { TarvikText, type TarvikTextProps } from '../base';
import { colors, Dimensions, fontFamilyMapping, getSize, rounded, shadows } from '../theme';

export interface TarvikBadgeProps
  extends Omit<TarvikTextProps, 'children' | 'containerStyle' | 'customStyle'> {
  /** Without a title, the badge isn't shown. */
  title?: string | number;
  /** Minimum width. The badge grows with a longer title. */
  width?: number;
  height?: number;
  backgroundColor?: string;
  shadow?: keyof typeof shadows;
  borderRadius?: keyof typeof rounded;
  top?: number;
  /** Distance from the parent's left edge, or from the right edge in Arabic. */
  left?: number;
  /** Distance from the parent's right edge, or from the left edge in Arabic. */
  right?: number;
  bottom?: number;
  titleColor?: string;
  customTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<TextStyle>;
}

export function TarvikBadge({
  title,
  width = 24,
  height = 15,
  backgroundColor = colors.RED_04,
  shadow = 'xs',
  borderRadius = 'xs',
  top,
  left,
  right,
  bottom,
  titleColor = colors.WHITE,
  customTextStyle,
  adjustsFontSizeToFit = true,
  containerStyle,
  ...textProps
}: TarvikBadgeProps) {
  if (!title) return null;
  const { width: boxWidth, height: boxHeight } = getSize(width, height);
  return (
    <TarvikText
      // The badge has a fixed height, so its text can't grow with the font size setting.
      allowFontScaling={false}
      {...textProps}
      adjustsFontSizeToFit={adjustsFontSizeToFit}
      customStyle={[
        {
          backgroundColor,
          bottom,
          color: titleColor,
          end: right,
          fontFamily: fontFamilyMapping.light,
          fontSize: 8 * Dimensions.sizeRatio,
          fontWeight: '300',
          height: boxHeight,
          lineHeight: 18 * Dimensions.sizeRatio,
          overflow: 'hidden',
          position: 'absolute',
          start: left,
          textAlign: 'center',
          top,
          minWidth: boxWidth,
          paddingHorizontal: 2,
        },
        shadows[shadow],
        rounded[borderRadius],
        containerStyle,
        customTextStyle,
      ]}
    >
      {title}
    </TarvikText>
  );
}
