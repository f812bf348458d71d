import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react';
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

/** Returns the row of `option`. If another month lacks a day, returns the row of the nearest one. */
function findRow(option: FieldOption | undefined, options: readonly FieldOption[]) {
  const row = findOptionIndex(option, options);
  const number = option?.value;
  if (row >= 0 || typeof number !== 'number') return Math.max(0, row);
  const nextRow = options.findIndex(({ value }) => Number(value) > number);
  return nextRow < 0 ? Math.max(0, options.length - 1) : nextRow;
}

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
  // The option that the user chose last. Kept while the wheel lacks it: 31 January becomes 28 February, but
  // then 31 March.
  const [chosen, setChosen] = useState(() => options[Math.max(0, findOptionIndex(value, options))]);
  const shownRow = useRef(0);
  const list = useRef<ScrollView>(null);

  const lastIndex = Math.max(0, options.length - 1);
  const selectedIndex = findRow(chosen, options);
  const selectedOption = getOptionValue(selectedIndex, options);
  // Android scrolls before it adds rows, so it can't reach a row that is only being added. Then a new list
  // starts at that row. Otherwise the list stays, because the user may still be turning it.
  const [rendered, setRendered] = useState({ length: options.length, key: 0 });
  if (rendered.length !== options.length) {
    const isRowNew = selectedIndex >= rendered.length;
    setRendered({ length: options.length, key: rendered.key + Number(isRowNew) });
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: only new lists read it
  const startOffset = useMemo(() => ({ x: 0, y: selectedIndex * ROW_HEIGHT }), [rendered.key]);
  // Not `snapToInterval`: Android rounds it down to whole pixels. On some phones, the wheel would then stop
  // between two rows, the farther down the more.
  const rowOffsets = useMemo(() => options.map((_, row) => row * ROW_HEIGHT), [options]);

  const report = useEffectEvent(() => {
    if (selectedOption) onChangeValue?.(selectedOption);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: reports only when one of these values changes
  useEffect(() => report(), [selectedOption?.label, selectedOption?.value, value]);

  const latestOptions = useRef(options);
  latestOptions.current = options;
  // Always the same function, because a new one would re-render every row.
  const selectRow = useCallback((row: number) => setChosen(latestOptions.current[row]), []);
  const moveBy = (rows: number) => isLocked || selectRow(clampNumber(selectedIndex + rows, 0, lastIndex));

  // Scrolls without an animation. During an animation, `onScroll` would choose rows that the wheel only
  // passes, and the next key press would start from there.
  useLayoutEffect(() => {
    if (shownRow.current === selectedIndex) return;
    shownRow.current = selectedIndex;
    list.current?.scrollTo({ y: selectedIndex * ROW_HEIGHT, animated: false });
  }, [selectedIndex]);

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
        key={Platform.OS === 'web' ? undefined : rendered.key}
        ref={list}
        testID={testID}
        tabIndex={-1}
        scrollEnabled={!isLocked}
        nestedScrollEnabled
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        snapToOffsets={rowOffsets}
        decelerationRate="fast"
        contentOffset={startOffset}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          const row = clampNumber(Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT), 0, lastIndex);
          // If the wheel has scrolled by itself, the chosen option stays.
          if (row === shownRow.current) return;
          shownRow.current = row;
          selectRow(row);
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
