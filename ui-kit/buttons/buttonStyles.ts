import type { ViewStyle } from 'react-native';
import { colors } from '../theme';

export type ButtonColor = 'primary' | 'secondary' | 'assistant' | 'highlight' | 'attention' | 'white';

/** Background and border of a button. `color` is the color of its title and icon. */
export type ButtonStyle = Pick<ViewStyle, 'backgroundColor' | 'borderColor' | 'borderWidth'> & {
  color?: string;
};

export const filledButtonStyles: Record<ButtonColor, ButtonStyle> = {
  primary: { backgroundColor: colors.PRIMARY, color: colors.WHITE },
  secondary: { backgroundColor: colors.GRAY_02, color: colors.GRAY_06 },
  assistant: { backgroundColor: colors.BLUE, color: colors.WHITE },
  highlight: { backgroundColor: colors.YELLOW, color: colors.WHITE },
  attention: { backgroundColor: colors.RED, color: colors.WHITE },
  white: {
    backgroundColor: colors.WHITE,
    borderColor: colors.GRAY_02,
    borderWidth: 1,
    color: colors.GRAY_05,
  },
};

interface OutlinedButtonStyle {
  normal: ButtonStyle;
  pressed: ButtonStyle;
}

const createOutlinedStyle = (
  borderColor: string,
  pressedColor: string,
  color = borderColor,
): OutlinedButtonStyle => ({
  normal: { borderColor, borderWidth: 2, color },
  pressed: { borderColor: pressedColor },
});

export const outlinedButtonStyles: Record<Exclude<ButtonColor, 'white'>, OutlinedButtonStyle> = {
  primary: createOutlinedStyle(colors.PRIMARY, colors.PRIMARY_06),
  secondary: createOutlinedStyle(colors.GRAY_02, colors.GRAY_03, colors.GRAY_05),
  assistant: createOutlinedStyle(colors.BLUE, colors.BLUE_06),
  highlight: createOutlinedStyle(colors.YELLOW, colors.YELLOW_06),
  attention: createOutlinedStyle(colors.RED, colors.RED_06),
};
