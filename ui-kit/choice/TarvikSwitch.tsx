import { type StyleProp, StyleSheet, Switch, View, type ViewStyle } from 'react-native';
import { PlainPressable, setInert, TarvikText } from '../base';
import { type FieldProps, TarvikFieldTitle, useErrorAccessibilityProps, WithError } from '../fields';
import { colors, getStorybookRtl } from '../theme';

interface TarvikSwitchInnerProps {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

/**
 * Shows a switch in the app's design: its thumb is on the opposite side from a normal switch. To achieve
 * this, the native switch inside gets the opposite value. Screen readers skip the native switch and read the
 * real value.
 */
export function TarvikSwitchInner({
  value = false,
  onValueChange,
  disabled,
  accessibilityLabel,
  testID,
}: TarvikSwitchInnerProps) {
  const error = useErrorAccessibilityProps();
  const thumbColor = value ? colors.PRIMARY : colors.WHITE;
  return (
    <PlainPressable
      {...error}
      testID={testID}
      role="switch"
      aria-checked={value}
      aria-label={accessibilityLabel}
      disabled={disabled}
      hitSlop={8}
      onPress={() => onValueChange?.(!value)}
      style={disabled && styles.disabled}
    >
      <View
        ref={(native) => setInert(native)}
        pointerEvents="none"
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        style={styles.native}
      >
        <Switch
          value={!value}
          trackColor={{ false: colors.PRIMARY_03, true: colors.GRAY_03 }}
          thumbColor={thumbColor}
          // react-native-web has a separate prop for the thumb color of a switched-on switch.
          {...{ activeThumbColor: thumbColor }}
        />
      </View>
    </PlainPressable>
  );
}

interface TarvikSwitchProps
  extends Omit<FieldProps, 'icon' | 'background'>,
    Omit<TarvikSwitchInnerProps, 'accessibilityLabel'> {
  /** "light" shows the title in a light font. By default, the title looks like other field titles. */
  textStyle?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function TarvikSwitch({
  title,
  textStyle,
  value,
  onValueChange,
  containerStyle,
  testID,
  ...field
}: TarvikSwitchProps) {
  const { disabled, forceRtlStorybook } = field;
  const row = getStorybookRtl(forceRtlStorybook);
  return (
    <View style={containerStyle}>
      <WithError {...field} style={styles.error}>
        <View style={[styles.row, row]}>
          <View style={styles.title}>
            {textStyle === 'light' ? (
              <TarvikText type="button" fontWeight="light" disabled={disabled}>
                {title}
              </TarvikText>
            ) : (
              <TarvikFieldTitle title={title} fieldType="horizontal" {...field} />
            )}
          </View>
          <TarvikSwitchInner
            value={value}
            onValueChange={onValueChange}
            disabled={disabled}
            accessibilityLabel={title}
            testID={testID}
          />
        </View>
      </WithError>
    </View>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  native: { justifyContent: 'center' },
  row: { alignItems: 'center' },
  title: { flex: 1 },
  error: { marginTop: 0 },
});
