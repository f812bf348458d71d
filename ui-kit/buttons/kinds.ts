import type { ViewStyle } from 'react-native';
import { colors } from '../theme';

export type ButtonColor = 'primary' | 'secondary' | 'assistant' | 'highlight' | 'attention' | 'white';

/** The bar's own look; `color` is that of the title and icon. */
export type ButtonStyle = Pick<ViewStyle, 'backgroundColor' | 'borderColor' | 'borderWidth'> & {
  color?: string;
};

export const filledKinds: Record<ButtonColor, ButtonStyle> = {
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

interface OutlinedKind {
  normal: ButtonStyle;
  pressed: ButtonStyle;
}

const outlined = (borderColor: string, pressedColor: string, color = borderColor): OutlinedKind => ({
  normal: { borderColor, borderWidth: 2, color },
  pressed: { borderColor: pressedColor },
});

export const outlinedKinds: Record<Exclude<ButtonColor, 'white'>, OutlinedKind> = {
  primary: outlined(colors.PRIMARY, colors.PRIMARY_06),
  secondary: outlined(colors.GRAY_02, colors.GRAY_03, colors.GRAY_05),
  assistant: outlined(colors.BLUE, colors.BLUE_06),
  highlight: outlined(colors.YELLOW, colors.YELLOW_06),
  attention: outlined(colors.RED, colors.RED_06),
};
