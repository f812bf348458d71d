import { useLayoutEffect, useRef } from 'react';
import { type LayoutRectangle, Platform, ScrollView, StyleSheet, View } from 'react-native';
import { type FieldItems, type FieldOption, type FieldProps, StackedField, useChoice } from '../fields';
import { centreInBrowser } from '../motion';
import { getStorybookRtl, step } from '../theme';
import { TarvikTag } from './TarvikTag';

interface TarvikTagsGroupProps extends FieldProps {
  items: FieldItems;
  value?: FieldOption['value'];
  onChangeSelection?: (option: FieldOption) => void;
  testID?: string;
}

export function TarvikTagsGroup({ items, value, onChangeSelection, testID, ...field }: TarvikTagsGroupProps) {
  const { options, chosen, choose } = useChoice(items, value, onChangeSelection);
  const list = useRef<ScrollView>(null);
  const chips = useRef<(View | undefined)[]>([]);
  const places = useRef<(LayoutRectangle | undefined)[]>([]);
  const width = useRef(0);

  function centre(index: number, animated: boolean) {
    if (Platform.OS === 'web') return centreInBrowser(list.current, chips.current[index], animated);
    const place = places.current[index];
    if (place && width.current > 0) {
      const x = place.x + place.width / 2 - width.current / 2;
      list.current?.scrollTo({ x: Math.max(0, x), animated });
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only where the list starts
  useLayoutEffect(() => {
    if (chosen > 0) centre(chosen, false);
  }, []);

  function press(index: number) {
    if (index === chosen) return;
    centre(index, true);
    choose(index);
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
          width.current = nativeEvent.layout.width;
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
              places.current[index] = nativeEvent.layout;
              // Android measures the list first, then its chips.
              if (Platform.OS !== 'web' && index === chosen) centre(index, false);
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
              isSelected={index === chosen}
              onChangeToggle={() => press(index)}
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
