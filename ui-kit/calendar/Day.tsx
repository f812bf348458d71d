import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { getPressedStateProps, PlainPressable, TarvikText } from '../base';
import { colors, radius } from '../theme';
import type { CalendarDay } from './month';

type DayState = 'disabled' | 'today' | undefined;

export interface DayMarking {
  /** Shows a dot below the day number. */
  marked?: boolean;
  /**
   * Tells screen readers that the day is selected, but changes nothing visible. Defaults to true for a day
   * with `customStyles`.
   */
  selected?: boolean;
  /** Text that screen readers read after the date. */
  note?: string;
  startingDay?: boolean;
  endingDay?: boolean;
  customStyles?: { container?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle> };
}

export interface DayComponentProps {
  date: CalendarDay;
  /** The full date, for screen readers. */
  accessibilityLabel: string;
  state: DayState;
  marking?: DayMarking;
  onPress: () => void;
}

interface DayProps extends DayComponentProps {
  isOutsideLimits: boolean;
  color: string;
}

export function Day({ date, state, marking, onPress, accessibilityLabel, isOutsideLimits, color }: DayProps) {
  const custom = marking?.customStyles;
  return (
    <PlainPressable
      accessibilityRole="button"
      accessibilityLabel={marking?.note ? `${accessibilityLabel}, ${marking.note}` : accessibilityLabel}
      {...getPressedStateProps(marking?.selected ?? Boolean(custom))}
      disabled={isOutsideLimits}
      hitSlop={4}
      onPress={onPress}
      style={({ pressed }) => [styles.day, pressed && styles.pressed, custom?.container]}
    >
      <TarvikText
        type="button"
        fontWeight={state === 'today' ? 'semiBold' : 'light'}
        color={color}
        customStyle={custom?.text}
      >
        {date.day}
      </TarvikText>
      {marking?.marked ? <View style={styles.dot} /> : null}
    </PlainPressable>
  );
}

const styles = StyleSheet.create({
  day: {
    alignItems: 'center',
    borderRadius: radius.xs,
    height: 34,
    justifyContent: 'center',
    width: 34,
  },
  pressed: { backgroundColor: colors.PRIMARY_01 },
  dot: {
    backgroundColor: colors.PRIMARY,
    borderRadius: 2,
    bottom: 3,
    height: 4,
    position: 'absolute',
    width: 4,
  },
});
