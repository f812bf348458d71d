import { useLayoutEffect, useRef } from 'react';
import { type LayoutRectangle, Platform, ScrollView, StyleSheet, View } from 'react-native';
import {
  type FieldItems,
  type FieldOption,
  type FieldProps,
  StackedField,
  useOptionSelection,
} from '../fields';
import { scrollToCenterInBrowser } from '../motion';
import { getStorybookRtl, step } from '../theme';
import { TarvikTag } from './TarvikTag';

interface TarvikTagsGroupProps extends FieldProps {
  items: FieldItems;
  value?: FieldOption['value'];
  onChangeSelection?: (option: FieldOption) => void;
  testID?: string;
}

export function TarvikTagsGroup({ items, value, onChangeSelection, testID, ...field }: TarvikTagsGroupProps) {
  const { options, selectedIndex, selectIndex } = useOptionSelection(items, value, onChangeSelection);
  const list = useRef<ScrollView>(null);
  const chips = useRef<(View | undefined)[]>([]);
  const chipLayouts = useRef<(LayoutRectangle | undefined)[]>([]);
  const listWidth = useRef(0);

  function scrollToCenter(index: number, animated: boolean) {
    if (Platform.OS === 'web') return scrollToCenterInBrowser(list.current, chips.current[index], animated);
    const chipLayout = chipLayouts.current[index];
    if (chipLayout && listWidth.current > 0) {
      const x = chipLayout.x + chipLayout.width / 2 - listWidth.current / 2;
      list.current?.scrollTo({ x: Math.max(0, x), animated });
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: scrolls only after the first render
  useLayoutEffect(() => {
    if (selectedIndex > 0) scrollToCenter(selectedIndex, false);
  }, []);

  function pressTag(index: number) {
    if (index === selectedIndex) return;
    scrollToCenter(index, true);
    selectIndex(index);
  }

  return (
    <StackedField {...field}>
      <ScrollView
        ref={list}
        horizontal
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        onLayout={({ nativeEvent }) => {
          listWidth.current = nativeEvent.layout.width;
        }}
        contentContainerStyle={[styles.list, getStorybookRtl(field.forceRtlStorybook)]}
      >
        {options.map((option, index) => (
          <View
            key={String(option.value)}
            ref={(view) => {
              chips.current[index] = view ?? undefined;
            }}
            onLayout={({ nativeEvent }) => {
              chipLayouts.current[index] = nativeEvent.layout;
              // Scrolls to the selected tag as soon as its position is known. The list's width is known by
              // then, because Android measures the list before its tags. It shows them one frame later, and
              // can't scroll before.
              if (Platform.OS !== 'web' && index === selectedIndex)
                requestAnimationFrame(() => scrollToCenter(index, false));
            }}
            style={styles.chip}
          >
            <TarvikTag
              title={option.label}
              size="small"
              type="outline"
              shadow="none"
              background={field.background}
              disabled={field.disabled}
              isSelected={index === selectedIndex}
              onChangeToggle={() => pressTag(index)}
              testID={testID && `${testID}-${index}`}
            />
          </View>
        ))}
      </ScrollView>
    </StackedField>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  chip: { marginEnd: step(2) },
});
