import { Pressable, StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { colors, type DayComponentProps, getPressedStateProps, TarvikText } from '@/ui-kit';

export function CalendarDateItem({ date, accessibilityLabel, state, marking, onPress }: DayComponentProps) {
  const { marked, selected } = marking ?? {};
  const hasBadge = marked || selected;
  const plain = state === 'disabled' ? colors.GRAY_02 : colors.GRAY_07;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={marked ? `${accessibilityLabel}, ${strings('tasks')}` : accessibilityLabel}
      {...getPressedStateProps(selected)}
      onPress={onPress}
      style={[styles.day, hasBadge && styles.badge, selected && styles.chosen]}
    >
      <TarvikText type="button" color={hasBadge ? colors.WHITE : plain}>
        {date.day}
      </TarvikText>
      {state === 'today' && !hasBadge && <View style={styles.today} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  day: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center' },
  badge: { borderRadius: 17, backgroundColor: colors.GRAY_04 },
  chosen: { backgroundColor: colors.PRIMARY },
  today: {
    position: 'absolute',
    bottom: 2,
    width: 14,
    height: 3,
    borderRadius: 2,
    backgroundColor: colors.PRIMARY,
  },
});
