import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsFieldLocked } from '../base';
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
// Browsers can scroll only to rendered rows, so they need all rows.
const RENDERED_ROWS_AROUND = Platform.OS === 'web' ? Number.POSITIVE_INFINITY : 15;

interface TarvikWheelPickerProps {
  items: FieldItems;
  /** Initially selected option. Later changes don't move the wheel. */
  value?: FieldOption | string | null;
  /**
   * Called with the selected option, which is in the middle of the wheel. Called after the first render and
   * after every change.
   */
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
  const isLocked = useIsFieldLocked();
  const [startIndex] = useState(() => Math.max(0, findOptionIndex(value, options)));
  const [index, setIndex] = useState(startIndex);
  const list = useRef<ScrollView>(null);

  const lastIndex = Math.max(0, options.length - 1);
  const selectedIndex = clampNumber(index, 0, lastIndex);
  const selectedOption = getOptionValue(selectedIndex, options);

  const report = useEffectEvent(() => {
    if (selectedOption) onChangeValue?.(selectedOption);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: reports only when one of these values changes
  useEffect(() => report(), [selectedOption?.label, selectedOption?.value, value]);

  // Scrolls without an animation. During an animation, `onScroll` would set the index to rows that the wheel
  // only passes, and the next key press would start from there.
  const [selectRow] = useState(() => (row: number) => {
    setIndex(row);
    list.current?.scrollTo({ y: row * ROW_HEIGHT, animated: false });
  });
  const moveBy = (rows: number) => isLocked || selectRow(clampNumber(selectedIndex + rows, 0, lastIndex));

  useLayoutEffect(() => selectRow(startIndex), [selectRow, startIndex]);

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
    moveBy(rows);
  }

  return (
    <View
      accessible
      role="slider"
      aria-label={accessibilityLabel}
      aria-disabled={isLocked}
      aria-valuetext={selectedOption?.label}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => moveBy(nativeEvent.actionName === 'increment' ? 1 : -1)}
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
          Math.abs(row - selectedIndex) > RENDERED_ROWS_AROUND ? null : (
            <WheelRow
              key={String(option.value)}
              index={row}
              label={option.label}
              distance={Math.min(3, Math.abs(row - selectedIndex))}
              onPress={selectRow}
            />
          ),
        )}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  // Prevents the mouse from selecting text during a drag.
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
