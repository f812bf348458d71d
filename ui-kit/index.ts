export * from './autocomplete';
export {
  BaseTarvikPressable,
  ClickableIcon,
  FieldLock,
  getPressedStateProps,
  headingProps,
  type IconComponent,
  IgnoreFieldLock,
  ignoreDoubleTapAfterScreenChange,
  PlainPressable,
  Pressable,
  Spacer,
  TarvikShadow,
  TarvikText,
  type TarvikTextProps,
  underline,
  useIsFieldLocked,
} from './base';
export * from './buttons';
export {
  type CalendarDay,
  calendarArabicLocal,
  calendarEnglishLocal,
  type DayComponentProps,
  type DayMarking,
  TarvikCalendar,
} from './calendar';
export * from './carousel';
export * from './charts';
export {
  TarvikButtonsGroup,
  TarvikCheckbox,
  TarvikNumberOptions,
  TarvikOptionsGroup,
  TarvikRadioButton,
  TarvikSwitch,
  TarvikTag,
  TarvikTagsGroup,
} from './choice';
export * from './date-picker';
export * from './dialogs';
export { alignByLanguage } from './direction';
export * from './display';
export {
  ActionSheet,
  BottomDrawer,
  BottomSheet,
  MultiSelectOptionsDrawer,
  RadioOptionsDrawer,
} from './drawers';
export { TarvikDropdown } from './dropdown';
export {
  type CalendarName,
  type FieldOption,
  formatUtcToDate,
  TarvikFieldErrorMessage,
  TarvikFieldTitle,
  WithError,
} from './fields';
export { FormBody, FormLayout, KeyboardAvoidingArea, ScreenFocusManager, TopAppBar } from './frames';
export { setAppCallbacks } from './handle';
export * from './image-picker';
export { List, type ListHandle, type ListProps } from './list';
export { getMotionDuration, horizontalDragStyle, useNativeDriver } from './motion';
export * from './number-input';
export * from './otp';
export * from './progress';
export * from './rating';
export { KitRoot } from './root';
export * from './slider';
export { SwipeableRow } from './swipeable-row';
export * from './tab-view';
export {
  NumberRangeTextInput,
  normalizeNumberInput,
  TarvikTextArea,
  TarvikTextInput,
  type TarvikTextInputProps,
  type TextMask,
  toLatinDigits,
} from './text-input';
export {
  bg,
  border,
  colors,
  Dimensions,
  fontFamilyMapping,
  getSize,
  layout,
  opacity,
  rounded,
  shadows,
  size,
  spacing,
  textStyleMapping,
  transparentColor,
} from './theme';
export * from './toasts';
export * from './wip';
