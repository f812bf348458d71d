import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';
import {
  focusRingAroundText,
  lockedTextInputProps,
  PlainPressable,
  TarvikText,
  useIsFieldLocked,
} from '../base';
import { leftToRightProps, leftToRightStyle } from '../direction';
import {
  FieldErrorProvider,
  type FieldProps,
  shouldShowError,
  TarvikFieldErrorMessage,
  TarvikFieldTitle,
  useErrorAccessibilityProps,
} from '../fields';
import { kitText } from '../handle';
import { extractDigits, openKeyboard, toLatinDigits, useBlurOnUnmount } from '../text-input';
import { colors, step } from '../theme';
import { CodeCell } from './CodeCell';
import { useCountdown } from './useCountdown';
import { useIsScreenReaderEnabled } from './useIsScreenReaderEnabled';

interface OTPInputProps
  extends Pick<FieldProps, 'title' | 'errorMessage' | 'showErrorMessage' | 'background' | 'containerStyle'> {
  cellCounts?: number;
  /** Code set by the parent, for example a code read from an SMS. */
  value?: string;
  onChangeValue?: (code: string) => void;
  showResendButton?: boolean;
  waitTimeSec?: number;
  resendText?: string;
  onResendPress?: () => void;
}

function formatCountdown(seconds: number): string {
  const parts = [Math.floor(seconds / 60), seconds % 60];
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}

export const OTPInput = (props: OTPInputProps) => (
  <FieldErrorProvider {...props}>
    <CodeEntry {...props} />
  </FieldErrorProvider>
);

function CodeEntry({
  cellCounts = 6,
  value = '',
  onChangeValue,
  showResendButton = true,
  waitTimeSec = 60,
  resendText = 'Resend OTP',
  onResendPress,
  background,
  containerStyle,
  ...field
}: OTPInputProps) {
  const isLocked = useIsFieldLocked();
  const isScreenReaderEnabled = useIsScreenReaderEnabled();
  // Keeps Arabic digits as typed. Some Android keyboards insert all digits again if the app changes them.
  const [typedCode, setTypedCode] = useState('');
  const code = toLatinDigits(typedCode);
  const [focused, setFocused] = useState(false);
  const input = useRef<TextInput>(null);
  useBlurOnUnmount(input);
  const { secondsLeft, restart } = useCountdown(waitTimeSec, showResendButton);

  function changeCode(text: string) {
    const digits = extractDigits(text);
    // A keyboard that suggests the code of an SMS inserts it after the digits that are already typed.
    const insertedDigits = digits.slice(code.length);
    const next = (insertedDigits.length < cellCounts ? digits : insertedDigits).slice(0, cellCounts);
    setTypedCode(toLatinDigits(text) === next ? text : next);
    onChangeValue?.(next);
    if (next.length === cellCounts) input.current?.blur();
  }

  const isFirstRun = useRef(true);
  const applyValue = useEffectEvent((text: string) => {
    if (isFirstRun.current || text !== code) changeCode(text);
    isFirstRun.current = false;
  });
  useEffect(() => applyValue(value), [value]);

  function clearFrom(index: number) {
    // Reports the shortened code immediately, so that the deleted digits can't be submitted.
    if (index < code.length) changeCode(code.slice(0, index));
    openKeyboard(input.current);
  }

  const isWaiting = secondsLeft > 0;
  const hasError = shouldShowError(field);
  const error = useErrorAccessibilityProps();
  return (
    <View style={containerStyle}>
      <TarvikFieldTitle {...field} />
      <View {...leftToRightProps} style={[leftToRightStyle, styles.cells]}>
        <TextInput
          ref={input}
          accessibilityLabel={field.title || kitText('verificationCode')}
          value={typedCode}
          onChangeText={(text) => isLocked || changeCode(text)}
          {...(isLocked && lockedTextInputProps)}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          keyboardType="number-pad"
          autoComplete={Platform.OS === 'web' ? 'one-time-code' : 'sms-otp'}
          textContentType="oneTimeCode"
          caretHidden
          style={styles.entry}
          {...error}
        />
        {Array.from({ length: cellCounts }, (_, index) => (
          <CodeCell
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is identified by its position
            key={index}
            character={code[index]}
            isActive={focused && index === Math.min(code.length, cellCounts - 1)}
            hasError={hasError}
            background={background}
            // Screen readers find a text input by touch only if nothing above it takes the touch.
            pointerEvents={isScreenReaderEnabled ? 'none' : undefined}
            onPress={() => clearFrom(index)}
          />
        ))}
      </View>
      <TarvikFieldErrorMessage {...field} />
      {showResendButton ? (
        <View style={styles.resend}>
          {isWaiting ? (
            <TarvikText type="button" color={colors.GRAY_05} customStyle={styles.clock}>
              {formatCountdown(secondsLeft)}
            </TarvikText>
          ) : null}
          <PlainPressable
            {...focusRingAroundText}
            accessibilityRole="button"
            accessibilityLabel={resendText}
            disabled={isWaiting}
            hitSlop={10}
            onPress={() => {
              restart();
              onResendPress?.();
            }}
          >
            <TarvikText type="button" color={isWaiting ? colors.GRAY_03 : colors.PRIMARY}>
              {resendText}
            </TarvikText>
          </PlainPressable>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', gap: 8, justifyContent: 'center' },
  entry: {
    bottom: 0,
    left: 0,
    // Android hides a view with an opacity of 0 from screen readers.
    opacity: 0.01,
    position: 'absolute',
    right: 0,
    top: 0,
  },
  resend: { flexDirection: 'row', justifyContent: 'center', marginTop: step(6) },
  clock: { marginEnd: step(1) },
});
