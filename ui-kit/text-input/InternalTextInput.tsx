import { type ReactNode, type Ref, type RefObject, useImperativeHandle, useRef, useState } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { letPageScroll } from '@/platform/scrolling';
import {
  applyFontScale,
  type IconComponent,
  IconTranslatorComponent,
  lockedTextInputProps,
  TarvikText,
  useIsFieldLocked,
} from '../base';
import { getTextInputAlignment, keepEllipsisAtEnd, leftToRightProps, leftToRightStyle } from '../direction';
import { type FieldProps, shouldShowError, useErrorAccessibilityProps } from '../fields';
import {
  colors,
  Dimensions,
  fontFamilyMapping,
  getBackgroundColor,
  getStorybookRtl,
  isRTL,
  radius,
  step,
  textStyleMapping,
} from '../theme';
import { toLatinDigits } from './digits';
import type { TextMask } from './mask';
import { findTypedNumber } from './repeatedNumber';
import { formatTypedText, formatValue, needsFormatting } from './textFormat';
import { useAutoFocus } from './useAutoFocus';
import { useBlurOnUnmount } from './useBlurOnUnmount';
import { useCaret } from './useCaret';

export interface InternalTextInputProps
  extends Omit<TextInputProps, 'onChangeText' | 'textAlign'>,
    Pick<FieldProps, 'disabled' | 'errorMessage' | 'showErrorMessage' | 'background' | 'forceRtlStorybook'> {
  ref?: Ref<TextInput>;
  onChangeText?: (text: string, plainText: string, maskedText: string) => void;
  textAlign?: TextStyle['textAlign'];
  mask?: TextMask;
  /** Digits only, shown in groups of three. */
  isCurrency?: boolean;
  /** Maximum length of the value, without the separators that the input adds. */
  maxLength?: number;
  prefixLabel?: string;
  valueLabel?: string;
  /** Shown after the text, for example a button to clear the text. */
  afterText?: ReactNode;
  endIcon?: { icon: IconComponent; size?: number; color?: string };
  /** Shows `prefixLabel`, text, and `valueLabel` from left to right in both languages. */
  localeIndependentLabel?: boolean;
  nextInputRef?: RefObject<TextInput | null>;
  customStyle?: StyleProp<ViewStyle>;
  customTextInputStyle?: StyleProp<TextStyle>;
}

export function InternalTextInput({
  ref,
  value,
  onChange,
  onChangeText,
  onFocus,
  onBlur,
  mask,
  isCurrency,
  prefixLabel,
  valueLabel,
  afterText,
  endIcon,
  localeIndependentLabel,
  nextInputRef,
  multiline,
  numberOfLines,
  autoFocus,
  disabled,
  editable = !disabled,
  errorMessage,
  showErrorMessage,
  background,
  customStyle,
  customTextInputStyle,
  textAlign,
  forceRtlStorybook,
  ...inputProps
}: InternalTextInputProps) {
  const isLocked = useIsFieldLocked();
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput, []);
  useBlurOnUnmount(input);
  const focusesAtOnce = useAutoFocus(input, autoFocus);
  const [focused, setFocused] = useState(Boolean(autoFocus));
  // Keeps a typed decimal point visible at the end of an amount. Otherwise the point would disappear, and
  // typing "12.5" would result in 125.
  const [hasPoint, setHasPoint] = useState(false);
  // Keeps the zeros at the start of an amount, because the parent may store a number. Otherwise, backspace
  // after the "1" of "1,050" would leave "50", and typing "2" would result in 250.
  const [typedAmount, setTypedAmount] = useState<string>();
  // Keeps Arabic digits as typed, even if the parent stores the digits 0 to 9. Some Android keyboards insert the
  // whole word again if the app changes it while the user types: "١٢" would result in "112".
  const [typedText, setTypedText] = useState('');

  const nextInput = nextInputRef?.current;
  const { keyboardType, maxLength, returnKeyType = nextInput ? 'next' : undefined } = inputProps;
  const format = { mask, isCurrency, keyboardType, maxLength };
  const isTypedAmount = Boolean(value) && Number(typedAmount) === Number(value);
  const isTypedText = toLatinDigits(typedText) === value;
  const shownValue = isTypedAmount ? typedAmount : isTypedText ? typedText : value;
  const formattedValue = shownValue === undefined ? undefined : formatValue(shownValue, format);
  const displayedText = formattedValue && hasPoint ? `${formattedValue}.` : formattedValue;
  const lastTyped = useRef<ReturnType<typeof findTypedNumber>>(undefined);
  function parseText(nativeText: string) {
    const previousText = displayedText ?? '';
    const typed = findTypedNumber(nativeText, previousText, lastTyped.current);
    const text = typed.isRepeated && needsFormatting(format) ? typed.number : nativeText;
    return { typed, text, ...formatTypedText(text, previousText, format) };
  }
  // Only for texts that fit on one line. In longer texts, the tapped caret may belong at the start.
  const isOneLine = !multiline || !/\s/.test(displayedText ?? '');
  const { restoreCaret, caretProps } = useCaret(input, displayedText, Boolean(isCurrency || mask));

  const hasError = shouldShowError({ errorMessage, showErrorMessage });
  const error = useErrorAccessibilityProps();
  const backgroundColor = getBackgroundColor(background);
  const focusedBackground = focused && styles.focusedBackground;
  // Card and phone numbers are written from left to right in Arabic too. In a right-to-left input, their
  // groups of digits would appear in reverse order.
  const isAlwaysLeftToRight = localeIndependentLabel || (mask && !isCurrency) || keyboardType === 'phone-pad';

  return (
    <View
      {...(localeIndependentLabel ? leftToRightProps : undefined)}
      style={[
        styles.box,
        backgroundColor,
        getStorybookRtl(forceRtlStorybook),
        localeIndependentLabel && leftToRightStyle,
        hasError && styles.withError,
        focused && styles.focused,
        focusedBackground,
        disabled && styles.disabled,
        customStyle,
      ]}
    >
      {prefixLabel ? (
        <TarvikText type="button" fontWeight="light" color={colors.PRIMARY} customStyle={styles.prefix}>
          {prefixLabel}
        </TarvikText>
      ) : null}
      <TextInput
        placeholderTextColor={colors.GRAY_03}
        // In Android's dark mode, the default color would be too pale for the white screens.
        cursorColor={colors.PRIMARY_07}
        onSubmitEditing={nextInput ? () => nextInputRef?.current?.focus() : undefined}
        // Keeps the keyboard open when the focus moves to the next input.
        submitBehavior={returnKeyType === 'next' ? 'submit' : undefined}
        onTouchStart={multiline ? undefined : letPageScroll}
        {...inputProps}
        returnKeyType={returnKeyType}
        placeholder={keepEllipsisAtEnd(inputProps.placeholder)}
        {...(isAlwaysLeftToRight ? leftToRightProps : undefined)}
        {...(isOneLine && caretProps)}
        ref={input}
        value={displayedText}
        // Typed text with separators may be longer than the value, so `formatTypedText` applies the limit
        // instead.
        maxLength={needsFormatting(format) ? undefined : maxLength}
        onChange={(event) => {
          if (isLocked) return;
          const { text } = event.nativeEvent;
          if (parseText(text).masked !== text) restoreCaret(event);
          onChange?.(event);
        }}
        onChangeText={(nativeText) => {
          if (isLocked) return;
          const { typed, text, plain, masked } = parseText(nativeText);
          lastTyped.current = typed;
          setTypedText(nativeText);
          if (isCurrency) {
            setHasPoint(/\p{Nd}[.٫]$/u.test(text) || (hasPoint && /[.٫]/.test(text)));
            // A digit typed after a single 0 replaces the 0.
            setTypedAmount(plain && displayedText === '0' ? undefined : plain);
          }
          onChangeText?.(plain, plain, masked);
        }}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          setHasPoint(false);
          lastTyped.current = undefined;
          setTypedAmount(undefined);
          setTypedText('');
          onBlur?.(event);
        }}
        autoFocus={focusesAtOnce}
        editable={editable}
        {...(isLocked && lockedTextInputProps)}
        multiline={multiline}
        // On Android, this is also the maximum. An input that starts with one line must be able to grow.
        numberOfLines={
          multiline && (Platform.OS === 'web' || numberOfLines !== 1) ? numberOfLines : undefined
        }
        aria-disabled={disabled}
        {...{ 'aria-invalid': hasError || Boolean(error.accessibilityHint) }}
        {...error}
        style={applyFontScale(
          StyleSheet.flatten([
            styles.input,
            backgroundColor,
            getTextInputAlignment(),
            isAlwaysLeftToRight && [
              leftToRightStyle,
              { textAlign: isRTL() && !localeIndependentLabel ? 'right' : 'left' },
            ],
            !multiline && styles.wholeBox,
            multiline && {
              minHeight: (numberOfLines ?? 10) * textStyleMapping['body-1'].lineHeight,
              paddingVertical: 14,
              textAlignVertical: 'top',
            },
            focusedBackground,
            forceRtlStorybook && styles.right,
            textAlign && { textAlign },
            customTextInputStyle,
          ]),
        )}
      />
      {afterText}
      {valueLabel ? (
        <TarvikText type="button" fontWeight="light" color={colors.PRIMARY} customStyle={styles.valueLabel}>
          {valueLabel}
        </TarvikText>
      ) : endIcon ? (
        <View style={styles.endIcon}>
          <IconTranslatorComponent size={24} color={colors.PRIMARY} {...endIcon} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: colors.WHITE,
    borderColor: colors.GRAY_02,
    borderRadius: radius.sm,
    borderWidth: 1,
    minHeight: Dimensions.fieldHeight,
    paddingHorizontal: 14,
  },
  withError: { borderColor: colors.RED },
  focused: { borderColor: colors.PRIMARY },
  focusedBackground: { backgroundColor: colors.PRIMARY_01 },
  disabled: { opacity: 0.5 },
  input: {
    color: colors.GRAY_07,
    flex: 1,
    fontFamily: fontFamilyMapping.light,
    fontSize: 14,
    minWidth: 0,
    outlineWidth: 0,
    padding: 0,
  },
  // Makes the text input as high as the box around it, so that a tap anywhere in the box focuses the input.
  // The margin keeps the background of the input away from the border of the box.
  wholeBox: { alignSelf: 'stretch', marginVertical: 1 },
  right: { textAlign: 'right' },
  prefix: { marginHorizontal: step(1) },
  valueLabel: { marginStart: step(1) },
  endIcon: { marginHorizontal: -4 },
});
