import { createContext, type ReactNode, useContext } from 'react';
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
import { enlarge } from './enlarge';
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
  /** How many times as large the reader's own setting may make it, where there is no more room. */
  maxFontSizeMultiplier?: number;
  /** The title of a screen, to which a screen reader can jump. */
  isHeading?: boolean;
  children?: ReactNode;
}

/**
 * The `id` for the `TarvikText` inside, so that `aria-labelledby` can point to it. Android ignores a view
 * around the text.
 */
export const TextIdContext = createContext<string | undefined>(undefined);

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
  numberOfLines: mostLines,
  adjustsFontSizeToFit,
  allowFontScaling = true,
  maxFontSizeMultiplier,
  isHeading,
  children,
}: TarvikTextProps) {
  const id = useContext(TextIdContext);
  // A single word shrinks: on a second line it would go on amid its letters.
  const isOneWord =
    adjustsFontSizeToFit !== false && typeof children === 'string' && !/\s/.test(children.trim());
  const numberOfLines = mostLines && isOneWord ? 1 : mostLines;
  const fit = shouldAdjustFontFit(numberOfLines, adjustsFontSizeToFit);
  const text = useShrinkToFit(Boolean(fit.adjustsFontSizeToFit), children);
  return (
    <Text
      {...fit}
      id={id}
      ref={text}
      allowFontScaling={allowFontScaling}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      onPress={onPress}
      accessibilityRole={onPress && 'link'}
      {...(isHeading && heading)}
      style={enlarge(
        StyleSheet.flatten([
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
        ]),
        allowFontScaling ? maxFontSizeMultiplier : 1,
      )}
    >
      {id ? <TextIdContext value={undefined}>{children}</TextIdContext> : children}
    </Text>
  );
}

/** For a view in a text's place. */
export const heading = { accessibilityRole: 'header', 'aria-level': 1 } as const;

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  clickable: { color: colors.PRIMARY },
});
