export * from './autocomplete';
export {
  BaseTarvikPressable,
  ClickableIcon,
  type IconDrawing,
  Spacer,
  TarvikShadow,
  TarvikText,
  type TarvikTextProps,
} from './base';
export * from './buttons';
export { List, type ListHandle, type ListProps } from './list';
export * from './progress';
export { KitRoot } from './root';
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
export { type CalendarDay, calendarArabicLocal, calendarEnglishLocal, type DayComponentProps, type DayMarking, TarvikCalendar } from './calendar';
export * from './carousel';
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
export * from './display';
export { TarvikDropdown } from './dropdown';
export {
  type CalendarName,
  type FieldOption,
  formatUtcToDate,
  TarvikFieldErrorMessage,
  TarvikFieldTitle,
} from './fields';
export { type KitTexts, setKitTexts } from './handle';
export * from './image-picker';
export * from './number-input';
export * from './otp';
export * from './rating';
export * from './slider';
export {
  NumberRangeTextInput,
  TarvikTextArea,
  TarvikTextInput,
  type TarvikTextInputProps,
  type TextMask,
} from './text-input';
