import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { useSearchState } from '@/app/screens/Search';
import { type SearchSort, updateSort } from '@/app/state';
import { strings } from '@/app/texts';
import { hideErrorToast, TarvikButtonsGroup } from '@/ui-kit';

const sorts = [
  { value: 0, label: 'sort_latest', query: { refresh: 'desc' } },
  { value: 1, label: 'sort_price', query: { price: 'asc' } },
  { value: 2, label: 'sort_nearest', query: { distance: 'asc' } },
] as const;

export function SortControl() {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => state.filter.sort.value);
  const { isFetching, isError, isAnswered, searchAgain } = useSearchState();
  const options = useMemo(() => sorts.map((sort) => ({ ...sort, label: strings(sort.label) })), []);

  // After a failure the rows stay in the order that they had.
  const [ordered, setOrdered] = useState(chosen);
  useEffect(() => {
    if (isAnswered) setOrdered(chosen);
  }, [chosen, isAnswered]);

  const choose = (value: unknown) => {
    if (value === chosen) {
      if (isError) searchAgain();
      return;
    }
    // "Nearest" may have failed before.
    hideErrorToast();
    const sort: SearchSort = options.find((option) => option.value === value) ?? { value: null };
    dispatch(updateSort({ sort }));
  };

  return (
    <View style={styles.sorts}>
      <TarvikButtonsGroup
        items={options}
        value={isError && !isFetching ? ordered : chosen}
        togglable
        onChangeSelection={({ value }) => choose(value)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ sorts: { paddingHorizontal: 16, paddingVertical: 8 } });
