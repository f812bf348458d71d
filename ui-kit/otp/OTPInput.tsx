import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';
import { focusAroundText, heldText, PlainPressable, TarvikText, useIsLocked } from '../base';
import { leftToRight, leftToRightStyle } from '../direction';
import {
  type FieldProps,
  shouldShowError,
  TarvikFieldErrorMessage,
  TarvikFieldTitle,
  useError,
  WithError,
} from '../fields';
import { kitText } from '../handle';
import { onlyDigits, openKeyboard, useBlurOnUnmount } from '../text-input';
import { colors, step } from '../theme';
import { CodeCell } from './CodeCell';
import { useCountdown } from './useCountdown';

interface OTPInputProps
  extends Pick<FieldProps, 'title' | 'errorMessage' | 'showErrorMessage' | 'background' | 'containerStyle'> {
  cellCounts?: number;
  /** A code from outside, such as one read from a message. */
  value?: string;
  onChangeValue?: (code: string) => void;
  showResendButton?: boolean;
  waitTimeSec?: number;
  resendText?: string;
  onResendPress?: () => void;
}

function toClock(seconds: number): string {
  const parts = [Math.floor(seconds / 60), seconds % 60];
  return parts.map((part) => String(part).padStart(2, '0')).join(':');
}

export const OTPInput = (props: OTPInputProps) => (
  <WithError>
    <Entry {...props} />
  </WithError>
);

function Entry({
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
  const isLocked = useIsLocked();
  const [code, setCode] = useState('');
  const [focused, setFocused] = useState(false);
  const input = useRef<TextInput>(null);
  useBlurOnUnmount(input);
  const { left, restart } = useCountdown(waitTimeSec, showResendButton);

  function change(text: string) {
    const next = onlyDigits(text).slice(0, cellCounts);
    setCode(next);
    onChangeValue?.(next);
    if (next.length === cellCounts) input.current?.blur();
  }

  const isFirst = useRef(true);
  const takeOver = useEffectEvent((text: string) => {
    if (isFirst.current || text !== code) change(text);
    isFirst.current = false;
  });
  useEffect(() => takeOver(value), [value]);

  function cutAt(index: number) {
    // Told at once: a code that is no longer on the screen must not be sent.
    if (index < code.length) change(code.slice(0, index));
    openKeyboard(input.current);
  }

  const isWaiting = left > 0;
  const hasError = shouldShowError(field);
  const error = useError(field);
  return (
    <View style={containerStyle}>
      <TarvikFieldTitle {...field} />
      <View {...leftToRight} style={[leftToRightStyle, styles.cells]}>
        <TextInput
          ref={input}
          accessibilityLabel={field.title || kitText('verificationCode')}
          value={code}
          onChangeText={(text) => isLocked || change(text)}
          {...(isLocked && heldText)}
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
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its position
            key={index}
            character={code[index]}
            hasEntry={focused && index === Math.min(code.length, cellCounts - 1)}
            hasError={hasError}
            background={background}
            onPress={() => cutAt(index)}
          />
        ))}
      </View>
      <TarvikFieldErrorMessage {...field} />
      {showResendButton ? (
        <View style={styles.resend}>
          {isWaiting ? (
            <TarvikText type="button" color={colors.GRAY_05} customStyle={styles.clock}>
              {toClock(left)}
            </TarvikText>
          ) : null}
          <PlainPressable
            {...focusAroundText}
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
