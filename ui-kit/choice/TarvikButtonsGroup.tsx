import { type PressableProps, StyleSheet, View } from 'react-native';
import { PlainPressable, TarvikText } from '../base';
import {
  type FieldItems,
  type FieldOption,
  type FieldProps,
  SideBySideField,
  StackedField,
  useErrorAccessibilityProps,
  useOptionSelection,
} from '../fields';
import { colors, Dimensions, getBackgroundColor, getStorybookRtl, radius } from '../theme';

interface TarvikButtonsGroupProps extends FieldProps {
  items: FieldItems;
  value?: FieldOption['value'];
  /** "horizontal" puts the title beside the control. */
  type?: string;
  /** If true, pressing the selected segment clears the selection. */
  togglable?: boolean;
  onChangeSelection?: (option: FieldOption) => void;
  testID?: string;
}

// A separate component, because `useErrorAccessibilityProps` reads the error from a context that the
// surrounding field provides.
const Segment = (props: PressableProps) => (
  <PlainPressable role="radio" {...useErrorAccessibilityProps()} {...props} />
);

export function TarvikButtonsGroup({
  items,
  value,
  type,
  togglable,
  onChangeSelection,
  testID,
  ...field
}: TarvikButtonsGroupProps) {
  const { options, selectedIndex, selectIndex } = useOptionSelection(items, value, onChangeSelection);
  const { title, disabled, background, errorMessage, showErrorMessage } = field;

  function pressSegment(index: number) {
    if (!togglable || index !== selectedIndex) {
      selectIndex(index);
      return;
    }
    selectIndex(-1);
    onChangeSelection?.({ label: '', value: null });
  }

  const isHorizontal = type === 'horizontal';
  const Field = isHorizontal ? SideBySideField : StackedField;
  return (
    <Field {...field}>
      <View
        testID={testID}
        role="radiogroup"
        aria-label={title}
        style={[
          styles.bar,
          getBackgroundColor(background),
          getStorybookRtl(field.forceRtlStorybook),
          Boolean(errorMessage && showErrorMessage) && styles.withError,
          disabled && styles.disabled,
        ]}
      >
        {options.map((option, index) => {
          const isSelected = index === selectedIndex;
          return (
            <Segment
              key={String(option.value)}
              aria-checked={isSelected}
              aria-label={option.label}
              disabled={disabled}
              // Without a title above, a larger area would cover the field above.
              hitSlop={{ top: title && !isHorizontal ? 20 : 0, bottom: 20 }}
              onPress={() => pressSegment(index)}
              style={styles.segment}
            >
              {({ pressed }) => (
                <>
                  <View style={[styles.fill, pressed && styles.pressed, isSelected && styles.chosen]}>
                    <TarvikText
                      type="button"
                      textAlign="center"
                      numberOfLines={2}
                      customStyle={styles.label}
                      color={isSelected ? colors.WHITE : colors.GRAY_05}
                    >
                      {option.label}
                    </TarvikText>
                  </View>
                  {index < options.length - 1 && !pressed && !isSelected ? (
                    <View style={[styles.separator, field.forceRtlStorybook ? { start: 0 } : { end: 0 }]} />
                  ) : null}
                </>
              )}
            </Segment>
          );
        })}
      </View>
    </Field>
  );
}

const styles = StyleSheet.create({
  bar: {
    borderColor: colors.GRAY_02,
    borderRadius: radius.sm,
    borderWidth: 1,
    minHeight: Dimensions.fieldHeight,
    padding: 1,
  },
  withError: { borderColor: colors.RED_04 },
  disabled: { opacity: 0.5 },
  segment: { alignItems: 'center', flex: 1, flexDirection: 'row' },
  fill: {
    alignItems: 'center',
    alignSelf: 'stretch',
    borderRadius: 7,
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 4,
    paddingVertical: 1,
  },
  label: {
    // Makes two lines of text fit into the bar.
    lineHeight: Dimensions.fieldHeight * 0.42,
  },
  pressed: { backgroundColor: colors.PRIMARY_01 },
  chosen: { backgroundColor: colors.PRIMARY },
  separator: {
    backgroundColor: colors.GRAY_02,
    height: '75%',
    position: 'absolute',
    width: 1,
  },
});
