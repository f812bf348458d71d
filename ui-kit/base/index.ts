export {
  ignoreDoubleTapAfterOverlayClose,
  ignoreDoubleTapAfterScreenChange,
  isTapMeantForPreviousButton,
} from './accidentalTap';
export { applyFontScale } from './applyFontScale';
export { BaseTarvikPressable, type BaseTarvikPressableProps } from './BaseTarvikPressable';
export { ClickableIcon } from './ClickableIcon';
export { FieldLock, IgnoreFieldLock, lockedTextInputProps, useIsFieldLocked } from './fieldLock';
export { focusRingAroundText } from './focusRing';
export { type IconComponent, IconTranslatorComponent } from './IconTranslatorComponent';
export { PlainPressable } from './PlainPressable';
export { Pressable } from './Pressable';
export { RipplePressable } from './RipplePressable';
export { Spacer } from './Spacer';
export { setInert } from './setInert';
export { TarvikShadow } from './TarvikShadow';
export { headingProps, TarvikText, type TarvikTextProps, TextIdContext } from './TarvikText';
export { getPressedStateProps } from './toggleAccessibility';
export { underline } from './underline';
