import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { IconDrawing } from '../base';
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
  /** Called once typing has paused. */
  onChangeText?: (text: string) => void;
  onChangeValue?: (option: FieldOption) => void;
  /** False: a chosen label goes into the search box without a new search. */
  invokeChangeTextAfterSelection?: boolean;
  emptyText?: string;
  onEmptyTextPress?: () => void;
  loading?: boolean;
  /** Takes the place of the results, for instance to say why there are none. */
  notice?: ReactNode;
  /** Stands at the start of the field. */
  endIcon?: IconDrawing;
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

  function type(text: string) {
    setSearch(text);
    reportText(text);
  }

  function choose(index: number) {
    setIsOpen(false);
    const option = items[index];
    if (!option) {
      onEmptyTextPress?.();
      return;
    }
    if (invokeChangeTextAfterSelection) type(option.label);
    else setSearch(option.label);
    onChangeValue?.(option);
  }

  return (
    <>
      <PlaceFieldRow
        {...field}
        drawing={endIcon}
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
        <ClearableInputText value={search} onChangeText={type} forceRtlStorybook={field.forceRtlStorybook} />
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
                  onPress={() => choose(index)}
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
