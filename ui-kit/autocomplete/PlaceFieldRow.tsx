import { StyleSheet, View } from 'react-native';
import {
  focusRingAroundText,
  type IconComponent,
  IconTranslatorComponent,
  PlainPressable,
  TarvikText,
} from '../base';
import { type FieldProps, StackedField } from '../fields';
import { colors, Dimensions, getBackgroundColor, getStorybookRtl, radius, step } from '../theme';

interface PlaceFieldRowProps extends FieldProps {
  startIcon?: IconComponent;
  value?: string;
  changeText?: string;
  shrinksToFit?: boolean;
  onPress?: () => void;
}

/** Field that shows the chosen text and a button to change it. */
export function PlaceFieldRow({
  startIcon,
  value,
  changeText,
  shrinksToFit = false,
  onPress,
  ...field
}: PlaceFieldRowProps) {
  return (
    <StackedField {...field}>
      <View
        style={[styles.row, getBackgroundColor(field.background), getStorybookRtl(field.forceRtlStorybook)]}
      >
        <IconTranslatorComponent icon={startIcon} size={24} color={colors.PRIMARY} />
        <PlainPressable
          accessibilityRole="button"
          accessibilityLabel={[field.title, value].filter(Boolean).join(', ')}
          onPress={onPress}
          style={({ pressed }) => [styles.value, pressed && styles.pressed]}
        >
          <TarvikText
            type="button"
            fontWeight="light"
            color={colors.GRAY_05}
            numberOfLines={1}
            adjustsFontSizeToFit={shrinksToFit}
          >
            {value}
          </TarvikText>
        </PlainPressable>
        {changeText ? (
          <PlainPressable
            {...focusRingAroundText}
            accessibilityRole="button"
            accessibilityLabel={changeText}
            hitSlop={{ top: 10, bottom: 10 }}
            onPress={onPress}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <TarvikText type="button" color={colors.BLUE}>
              {changeText}
            </TarvikText>
          </PlainPressable>
        ) : null}
      </View>
    </StackedField>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderColor: colors.GRAY_02,
    borderRadius: radius.sm,
    borderWidth: 1,
    minHeight: Dimensions.fieldHeight,
    paddingHorizontal: 10,
  },
  value: {
    alignSelf: 'stretch',
    // Rounds the corners of the keyboard focus ring.
    borderRadius: radius.sm,
    flex: 1,
    justifyContent: 'center',
    minWidth: 0,
    paddingHorizontal: step(2),
  },
  pressed: { opacity: 0.5 },
});
