import Check from 'lucide-react-native/icons/check';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PlainPressable } from '../base';
import { useError } from '../fields';
import { colors } from '../theme';

export interface SelectableProps {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  showCheckIcon?: boolean;
  /** The box only shows its value; whoever holds it takes the presses. */
  controlledByParent?: boolean;
  accessibilityLabelledBy?: string;
  /** For a box without a text beside it, or with several texts. */
  accessibilityLabel?: string;
  /** Read with the box; whoever draws it shows it. */
  errorMessage?: string;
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
  errorMessage,
  testID,
}: TarvikBaseSelectableProps) {
  const error = useError({ errorMessage });
  const look = (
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
        {look}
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
          {look}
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
    // A mouse that was pressed on it, and let go after it, would have clicked on nothing.
    pointerEvents: 'none',
    position: 'absolute',
    width: 30,
  },
  touchSelected: { backgroundColor: colors.PRIMARY_02 },
});
