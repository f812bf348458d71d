import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { readingStart } from '../direction';
import {
  colors,
  type FontWeight,
  fontFamilyMapping,
  shouldAdjustFontFit,
  type TextType,
  textStyleMapping,
} from '../theme';
import { useShrinkToFit, wholeLetters } from './useShrinkToFit';

export interface TarvikTextProps {
  type?: TextType;
  fontWeight?: FontWeight;
  containerStyle?: StyleProp<TextStyle>;
  color?: string;
  textAlign?: TextStyle['textAlign'];
  /** Only dims the text: a press still counts. */
  disabled?: boolean;
  onPress?: () => void;
  pressableColor?: string;
  customStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  adjustsFontSizeToFit?: boolean;
  allowFontScaling?: boolean;
  /** The title of a screen, to which a screen reader can jump. */
  isHeading?: boolean;
  children?: ReactNode;
}

export function TarvikText({
  type = 'body-1',
  fontWeight,
  containerStyle,
  color,
  textAlign,
  disabled,
  onPress,
  pressableColor,
  customStyle,
  numberOfLines,
  adjustsFontSizeToFit,
  allowFontScaling = true,
  isHeading,
  children,
}: TarvikTextProps) {
  const fit = shouldAdjustFontFit(numberOfLines, adjustsFontSizeToFit);
  const text = useShrinkToFit(Boolean(fit.adjustsFontSizeToFit), children);
  return (
    <Text
      {...fit}
      ref={text}
      allowFontScaling={allowFontScaling}
      onPress={onPress}
      accessibilityRole={onPress && 'link'}
      {...(isHeading && heading)}
      style={StyleSheet.flatten([
        readingStart,
        numberOfLines === 1 && wholeLetters,
        textStyleMapping[type],
        fontWeight && { fontFamily: fontFamilyMapping[fontWeight] },
        containerStyle,
        color ? { color } : undefined,
        textAlign && { textAlign },
        disabled && styles.disabled,
        onPress && styles.clickable,
        pressableColor ? { color: pressableColor } : undefined,
        customStyle,
      ])}
    >
      {children}
    </Text>
  );
}

const heading = { accessibilityRole: 'header', 'aria-level': 1 } as const;

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  clickable: { color: colors.PRIMARY },
});
