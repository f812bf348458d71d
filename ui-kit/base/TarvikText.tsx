import { createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { alignToStart } from '../direction';
import {
  colors,
  type FontWeight,
  fontFamilyMapping,
  shouldAdjustFontFit,
  type TextType,
  textStyleMapping,
} from '../theme';
import { addRoomForDots } from './addRoomForDots';
import { applyFontScale } from './applyFontScale';
import { clipOnlySideways, useShrinkTextToFit } from './useShrinkTextToFit';

export interface TarvikTextProps {
  type?: TextType;
  fontWeight?: FontWeight;
  containerStyle?: StyleProp<TextStyle>;
  color?: string;
  textAlign?: TextStyle['textAlign'];
  /** Only dims the text. `onPress` still works. */
  disabled?: boolean;
  onPress?: () => void;
  pressableColor?: string;
  customStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
  adjustsFontSizeToFit?: boolean;
  allowFontScaling?: boolean;
  /** Limits how much the user's font size setting enlarges the text, for places without more room. */
  maxFontSizeMultiplier?: number;
  /** Marks the text as a heading, so that screen readers can jump to it. */
  isHeading?: boolean;
  children?: ReactNode;
}

/**
 * Sets the `id` of the `TarvikText` inside, so that `aria-labelledby` can refer to it. Wrapping the text in
 * a view with an `id` wouldn't work: Android ignores the `id` of such a view.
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
  numberOfLines: maxLines,
  adjustsFontSizeToFit,
  allowFontScaling = true,
  maxFontSizeMultiplier,
  isHeading,
  children,
}: TarvikTextProps) {
  const id = useContext(TextIdContext);
  // If the number of lines is limited, shrinks a single word to fit on one line. Otherwise the word would
  // break in the middle.
  const isOneWord =
    adjustsFontSizeToFit !== false && typeof children === 'string' && !/\s/.test(children.trim());
  const numberOfLines = maxLines && isOneWord ? 1 : maxLines;
  const fitProps = shouldAdjustFontFit(numberOfLines, adjustsFontSizeToFit);
  const text = useShrinkTextToFit(Boolean(fitProps.adjustsFontSizeToFit), children);
  return (
    <Text
      {...fitProps}
      id={id}
      ref={text}
      allowFontScaling={allowFontScaling}
      maxFontSizeMultiplier={maxFontSizeMultiplier}
      onPress={onPress}
      accessibilityRole={onPress && 'link'}
      {...(isHeading && headingProps)}
      style={addRoomForDots(
        applyFontScale(
          StyleSheet.flatten([
            alignToStart,
            numberOfLines === 1 && clipOnlySideways,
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
        ),
      )}
    >
      {id ? <TextIdContext value={undefined}>{children}</TextIdContext> : children}
    </Text>
  );
}

/** Accessibility props for a `View` that acts as a heading. */
export const headingProps = { accessibilityRole: 'header', 'aria-level': 1 } as const;

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  clickable: { color: colors.PRIMARY },
});
