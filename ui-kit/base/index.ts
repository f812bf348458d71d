export type { TextType } from '../theme';
export { BaseTarvikPressable, type BaseTarvikPressableProps } from './BaseTarvikPressable';
export { ClickableIcon, type ClickableIconProps } from './ClickableIcon';
export { type IconDrawing, type IconProps, IconTranslatorComponent } from './IconTranslatorComponent';
export { RipplePressable } from './RipplePressable';
export { Spacer } from './Spacer';
export { setInert } from './setInert';
export { TarvikShadow, type TarvikShadowProps } from './TarvikShadow';
export { TarvikText, type TarvikTextProps } from './TarvikText';
