import Check from 'lucide-react-native/icons/check';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PlainPressable } from '../base';
import { useErrorAccessibilityProps } from '../fields';
import { colors } from '../theme';

export interface SelectableProps {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  showCheckIcon?: boolean;
  /** If true, the checkbox or radio button only shows `value`, and the parent handles presses. */
  controlledByParent?: boolean;
  accessibilityLabelledBy?: string;
  /** For screen readers, if there is no text or several texts beside the checkbox or radio button. */
  accessibilityLabel?: string;
  testID?: string;
}

interface TarvikBaseSelectableProps extends SelectableProps {
  role: 'checkbox' | 'radio';
  normalStyle: ViewStyle;
  selectedStyle: ViewStyle;
}

export function TarvikBaseSelectable({
  role,
  value = false,
  onValueChange,
  disabled,
  containerStyle,
  normalStyle,
  selectedStyle,
  showCheckIcon = true,
  controlledByParent,
  accessibilityLabelledBy,
  accessibilityLabel,
  testID,
}: TarvikBaseSelectableProps) {
  const error = useErrorAccessibilityProps();
  const box = (
    <>
      <View style={[styles.normal, normalStyle]} />
      {value ? (
        <View style={[styles.selected, selectedStyle]}>
          {showCheckIcon ? <Check width={20} height={20} color={colors.WHITE} /> : null}
        </View>
      ) : null}
    </>
  );

  if (controlledByParent) {
    return (
      <View testID={testID} pointerEvents="none" style={[styles.box, containerStyle]}>
        {box}
      </View>
    );
  }
  return (
    <PlainPressable
      {...error}
      testID={testID}
      role={role}
      aria-checked={value}
      aria-labelledby={accessibilityLabel ? undefined : accessibilityLabelledBy}
      aria-label={accessibilityLabel}
      disabled={disabled}
      onPress={() => onValueChange?.(!value)}
      style={[styles.box, containerStyle]}
    >
      {({ pressed }) => (
        <>
          {box}
          {pressed ? <View style={[styles.touch, value && styles.touchSelected]} /> : null}
        </>
      )}
    </PlainPressable>
  );
}

const styles = StyleSheet.create({
  box: { height: 30, width: 30 },
  normal: {
    backgroundColor: colors.GRAY_01,
    borderColor: colors.GRAY_02,
    borderWidth: 1,
    height: 20,
    margin: 5,
    width: 20,
  },
  selected: {
    alignItems: 'center',
    backgroundColor: colors.PRIMARY,
    borderRadius: 5,
    justifyContent: 'center',
    position: 'absolute',
  },
  touch: {
    backgroundColor: colors.GRAY_02,
    borderRadius: 15,
    height: 30,
    opacity: 0.5,
    // This circle is shown only while the checkbox is pressed. Mouse events must pass through the circle.
    // Otherwise, the mouse button would be released on a disappearing view, and browsers would report no
    // click.
    pointerEvents: 'none',
    position: 'absolute',
    width: 30,
  },
  touchSelected: { backgroundColor: colors.PRIMARY_02 },
});
