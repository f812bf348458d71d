import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { PlainPressable, pressedState, TarvikText } from '../base';
import { colors, radius } from '../theme';
import type { CalendarDay } from './month';

type DayState = 'disabled' | 'today' | undefined;

export interface DayMarking {
  /** A dot under the number. */
  marked?: boolean;
  /** Said aloud; a day component of one's own draws it. By default a day with a style of its own is. */
  selected?: boolean;
  /** Said after the date. */
  note?: string;
  startingDay?: boolean;
  endingDay?: boolean;
  customStyles?: { container?: StyleProp<ViewStyle>; text?: StyleProp<TextStyle> };
}

export interface DayComponentProps {
  date: CalendarDay;
  /** The whole date, as it is read aloud. */
  accessibilityLabel: string;
  state: DayState;
  marking?: DayMarking;
  onPress: () => void;
}

interface DayProps extends DayComponentProps {
  isOutside: boolean;
  color: string;
}

export function Day({ date, state, marking, onPress, accessibilityLabel, isOutside, color }: DayProps) {
  const custom = marking?.customStyles;
  return (
    <PlainPressable
      accessibilityRole="button"
      accessibilityLabel={marking?.note ? `${accessibilityLabel}, ${marking.note}` : accessibilityLabel}
      {...pressedState(marking?.selected ?? Boolean(custom))}
      disabled={isOutside}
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
