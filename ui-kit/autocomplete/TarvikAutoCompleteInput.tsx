import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { IconComponent } from '../base';
import { BottomDrawer } from '../drawers';
import type { FieldOption, FieldProps } from '../fields';
import { Spinner } from '../progress';
import { ClearableInputText } from './ClearableInputText';
import { PlaceFieldRow } from './PlaceFieldRow';
import { PressableOptions } from './PressableOptions';
import { useDebounced } from './useDebounced';

const TYPING_PAUSE = 300;

export interface TarvikAutoCompleteInputProps extends Omit<FieldProps, 'icon'> {
  value?: string;
  items: readonly FieldOption[];
  /** Called with the search text when the user stops typing. */
  onChangeText?: (text: string) => void;
  onChangeValue?: (option: FieldOption) => void;
  /** If false, choosing an option fills the search box without calling `onChangeText`. */
  invokeChangeTextAfterSelection?: boolean;
  emptyText?: string;
  onEmptyTextPress?: () => void;
  loading?: boolean;
  /** Shown instead of the results, for example to explain why there are none. */
  notice?: ReactNode;
  /** Shown at the start of the field, despite its name. */
  endIcon?: IconComponent;
  changeButtonText?: string;
}

export function TarvikAutoCompleteInput({
  value,
  items,
  onChangeText,
  onChangeValue,
  invokeChangeTextAfterSelection = true,
  emptyText,
  onEmptyTextPress,
  loading,
  notice,
  endIcon,
  changeButtonText,
  ...field
}: TarvikAutoCompleteInputProps) {
  const [search, setSearch] = useState(value ?? '');
  const [isOpen, setIsOpen] = useState(false);
  const reportText = useDebounced(onChangeText, TYPING_PAUSE);

  const isEmpty = items.length === 0 && search !== '';
  const rows = isEmpty && emptyText ? [{ label: emptyText, value: null }] : items;

  function updateSearch(text: string) {
    setSearch(text);
    reportText(text);
  }

  function selectRow(index: number) {
    setIsOpen(false);
    const option = items[index];
    if (!option) {
      onEmptyTextPress?.();
      return;
    }
    if (invokeChangeTextAfterSelection) updateSearch(option.label);
    else setSearch(option.label);
    onChangeValue?.(option);
  }

  return (
    <>
      <PlaceFieldRow
        {...field}
        startIcon={endIcon}
        value={value}
        changeText={changeButtonText}
        shrinksToFit
        onPress={() => setIsOpen(true)}
      />
      <BottomDrawer
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        title={field.title}
        forceRtlStorybook={field.forceRtlStorybook}
        scrollViewProps={{ keyboardShouldPersistTaps: 'handled' }}
      >
        <ClearableInputText
          value={search}
          onChangeText={updateSearch}
          forceRtlStorybook={field.forceRtlStorybook}
        />
        {loading ? (
          <View style={[styles.results, styles.loading]}>
            <Spinner size="large" />
          </View>
        ) : (
          <ScrollView keyboardShouldPersistTaps="handled" nestedScrollEnabled style={styles.results}>
            {notice ??
              rows.map((option, index) => (
                <PressableOptions
                  key={`${option.value}-${option.label}`}
                  option={option}
                  isHighlighted={index === 0 && option.value === null}
                  onPress={() => selectRow(index)}
                />
              ))}
          </ScrollView>
        )}
      </BottomDrawer>
    </>
  );
}

const styles = StyleSheet.create({
  results: { height: 250 },
  loading: { alignItems: 'center', justifyContent: 'center' },
});
