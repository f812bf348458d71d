import type { StyleProp, TextStyle } from 'react-native';
import { TarvikText, type TarvikTextProps } from '../base';
import { colors, Dimensions, fontFamilyMapping, getSize, rounded, shadows } from '../theme';

export interface TarvikBadgeProps
  extends Omit<TarvikTextProps, 'children' | 'containerStyle' | 'customStyle'> {
  /** Without one, nothing is drawn. */
  title?: string | number;
  /** At least: a longer title gets the room it needs. */
  width?: number;
  height?: number;
  backgroundColor?: string;
  shadow?: keyof typeof shadows;
  borderRadius?: keyof typeof rounded;
  top?: number;
  /** From the reading start. */
  left?: number;
  /** From the reading end. */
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
      // It has a place of fixed size.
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
