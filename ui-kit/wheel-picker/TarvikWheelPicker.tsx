import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsLocked } from '../base';
import {
  clampNumber,
  type FieldItems,
  type FieldOption,
  findOptionIndex,
  getOptionValue,
  normalizeOptions,
} from '../fields';
import { colors, radius } from '../theme';
import { ROW_HEIGHT, WheelRow } from './WheelRow';

const ROWS_IN_VIEW = 5;
// Browsers snap only to rows that are there, so all of them are drawn.
const DRAWN_ROWS_AROUND = Platform.OS === 'web' ? Number.POSITIVE_INFINITY : 15;

interface TarvikWheelPickerProps {
  items: FieldItems;
  /** Where the wheel starts; a later change does not move it. */
  value?: FieldOption | string | null;
  /** Called with the middle option: at once, and whenever it changes. */
  onChangeValue?: (option: FieldOption) => void;
  accessibilityLabel?: string;
  testID?: string;
}

export function TarvikWheelPicker({
  items,
  value,
  onChangeValue,
  accessibilityLabel,
  testID = 'TarvikWheelPicker',
}: TarvikWheelPickerProps) {
  const options = useMemo(() => normalizeOptions(items), [items]);
  const isLocked = useIsLocked();
  const [startIndex] = useState(() => Math.max(0, findOptionIndex(value, options)));
  const [index, setIndex] = useState(startIndex);
  const list = useRef<ScrollView>(null);

  const lastIndex = Math.max(0, options.length - 1);
  const chosenIndex = clampNumber(index, 0, lastIndex);
  const chosen = getOptionValue(chosenIndex, options);

  const report = useEffectEvent(() => {
    if (chosen) onChangeValue?.(chosen);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: they say when to report
  useEffect(() => report(), [chosen?.label, chosen?.value, value]);

  // At once, or quick presses of a key would all start from the same row.
  const [choose] = useState(() => (row: number) => {
    setIndex(row);
    list.current?.scrollTo({ y: row * ROW_HEIGHT, animated: false });
  });
  const move = (rows: number) => isLocked || choose(clampNumber(chosenIndex + rows, 0, lastIndex));

  useLayoutEffect(() => choose(startIndex), [choose, startIndex]);

  function onKeyDown(event: { key: string; preventDefault: () => void }) {
    const steps: Record<string, number> = {
      ArrowDown: 1,
      ArrowUp: -1,
      PageDown: ROWS_IN_VIEW,
      PageUp: -ROWS_IN_VIEW,
      Home: -options.length,
      End: options.length,
    };
    const rows = steps[event.key];
    if (rows === undefined) return;
    event.preventDefault();
    move(rows);
  }

  return (
    <View
      accessible
      role="slider"
      aria-label={accessibilityLabel}
      aria-disabled={isLocked}
      aria-valuetext={chosen?.label}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => move(nativeEvent.actionName === 'increment' ? 1 : -1)}
      tabIndex={0}
      {...{ onKeyDown }}
      style={styles.wheel}
    >
      <View style={styles.middle} />
      <ScrollView
        ref={list}
        testID={testID}
        tabIndex={-1}
        scrollEnabled={!isLocked}
        nestedScrollEnabled
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW_HEIGHT}
        decelerationRate="fast"
        contentOffset={{ x: 0, y: startIndex * ROW_HEIGHT }}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          setIndex(Math.max(0, Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT)));
        }}
        style={styles.list}
        contentContainerStyle={{ height: (options.length + ROWS_IN_VIEW - 1) * ROW_HEIGHT }}
      >
        {options.map((option, row) =>
          Math.abs(row - chosenIndex) > DRAWN_ROWS_AROUND ? null : (
            <WheelRow
              key={String(option.value)}
              index={row}
              label={option.label}
              distance={Math.min(3, Math.abs(row - chosenIndex))}
              onPress={choose}
            />
          ),
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  // A mouse that pulls at the rows must not mark their letters.
  wheel: { borderRadius: radius.sm, height: ROWS_IN_VIEW * ROW_HEIGHT, userSelect: 'none' },
  middle: {
    backgroundColor: colors.PRIMARY_01,
    borderRadius: radius.sm,
    end: 4,
    height: ROW_HEIGHT,
    opacity: 0.5,
    position: 'absolute',
    start: 4,
    top: 2 * ROW_HEIGHT,
  },
  list: { flex: 1, scrollSnapType: 'y mandatory' } as ViewStyle,
});
