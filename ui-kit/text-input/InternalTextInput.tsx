import { type ReactNode, type Ref, type RefObject, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import {
  enlarge,
  heldText,
  type IconDrawing,
  IconTranslatorComponent,
  TarvikText,
  useIsLocked,
} from '../base';
import { fieldStart, holdingItsEnd, leftToRight, leftToRightStyle } from '../direction';
import { type FieldProps, shouldShowError, useError } from '../fields';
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
import { keepCaret } from './keepCaret';
import { isCleaned, keepText, showValue } from './keepText';
import type { TextMask } from './mask';
import { useBlurOnUnmount } from './useBlurOnUnmount';

export interface InternalTextInputProps
  extends Omit<TextInputProps, 'onChangeText' | 'textAlign'>,
    Pick<FieldProps, 'disabled' | 'errorMessage' | 'showErrorMessage' | 'background' | 'forceRtlStorybook'> {
  ref?: Ref<TextInput>;
  onChangeText?: (text: string, plainText: string, maskedText: string) => void;
  textAlign?: TextStyle['textAlign'];
  mask?: TextMask;
  /** Digits only, shown in groups of three. */
  isCurrency?: boolean;
  /** Counts what is kept, without the signs that group it. */
  maxLength?: number;
  prefixLabel?: string;
  valueLabel?: string;
  /** Something to press, between the text and what ends the box. */
  afterText?: ReactNode;
  endIcon?: { icon: IconDrawing; size?: number; color?: string };
  /** Keeps prefix, text and end from left to right in both languages. */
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
  const isLocked = useIsLocked();
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput, []);
  useBlurOnUnmount(input);
  const [focused, setFocused] = useState(Boolean(autoFocus));
  // A typed point stays in view while nothing comes after it. Gone at once, it would let the
  // digits of the fraction follow the amount's own.
  const [hasPoint, setHasPoint] = useState(false);

  const nextInput = nextInputRef?.current;
  const { keyboardType, maxLength, returnKeyType = nextInput ? 'next' : undefined } = inputProps;
  const kind = { mask, isCurrency, keyboardType, maxLength };
  const plainShown = value === undefined ? undefined : showValue(value, kind);
  const shown = plainShown && hasPoint ? `${plainShown}.` : plainShown;
  const read = (text: string) => keepText(text, shown ?? '', kind);

  const hasError = shouldShowError({ errorMessage, showErrorMessage });
  const error = useError({ errorMessage, showErrorMessage });
  const backgroundColor = getBackgroundColor(background);
  const focusedBackground = focused && styles.focusedBackground;
  // A card or phone number in groups would be reordered in a right-to-left field.
  const keepsOrder = localeIndependentLabel || (mask && !isCurrency) || keyboardType === 'phone-pad';

  return (
    <View
      {...(localeIndependentLabel ? leftToRight : undefined)}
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
        onSubmitEditing={nextInput ? () => nextInputRef?.current?.focus() : undefined}
        // The next field takes the open keyboard over.
        submitBehavior={returnKeyType === 'next' ? 'submit' : undefined}
        {...inputProps}
        returnKeyType={returnKeyType}
        placeholder={holdingItsEnd(inputProps.placeholder)}
        {...(keepsOrder ? leftToRight : undefined)}
        ref={input}
        value={shown}
        // The text that comes in is cut only when it is clean.
        maxLength={isCleaned(kind) ? undefined : maxLength}
        onChange={(event) => {
          if (isLocked) return;
          const { text } = event.nativeEvent;
          if (read(text).masked !== text) keepCaret(event);
          onChange?.(event);
        }}
        onChangeText={(text) => {
          if (isLocked) return;
          const { plain, masked } = read(text);
          if (isCurrency) setHasPoint(/\p{Nd}[.٫]$/u.test(text) || (hasPoint && /[.٫]/.test(text)));
          onChangeText?.(plain, plain, masked);
        }}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          setHasPoint(false);
          onBlur?.(event);
        }}
        autoFocus={autoFocus}
        editable={editable}
        {...(isLocked && heldText)}
        multiline={multiline}
        numberOfLines={multiline ? numberOfLines : undefined}
        aria-disabled={disabled}
        {...{ 'aria-invalid': hasError || Boolean(error.accessibilityHint) }}
        {...error}
        style={enlarge(
          StyleSheet.flatten([
            styles.input,
            backgroundColor,
            fieldStart(),
            keepsOrder && [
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
  // A touch anywhere in the box is meant for the text. Its ground stays off the border.
  wholeBox: { alignSelf: 'stretch', marginVertical: 1 },
  right: { textAlign: 'right' },
  prefix: { marginHorizontal: step(1) },
  valueLabel: { marginStart: step(1) },
  endIcon: { marginHorizontal: -4 },
});
