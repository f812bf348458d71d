import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { useListingSearchStatus } from '@/app/screens/Search';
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
  const selectedSort = useAppSelector((state) => state.filter.sort.value);
  const { isFetching, isError, hasResults, searchAgain } = useListingSearchStatus();
  const options = sorts.map((sort) => ({ ...sort, label: strings(sort.label) }));

  // After a failed search the rows keep their previous order, so this control keeps showing that order.
  const [appliedSort, setAppliedSort] = useState(selectedSort);
  useEffect(() => {
    if (hasResults) setAppliedSort(selectedSort);
  }, [selectedSort, hasResults]);

  const choose = (value: unknown) => {
    if (value === selectedSort) {
      if (isError) searchAgain();
      return;
    }
    // Hides the error of an earlier attempt to sort by distance, which fails if the device's position is
    // unknown.
    hideErrorToast();
    const sort: SearchSort = options.find((option) => option.value === value) ?? { value: null };
    dispatch(updateSort({ sort }));
  };

  return (
    <View style={styles.sorts}>
      <TarvikButtonsGroup
        items={options}
        value={isError && !isFetching ? appliedSort : selectedSort}
        togglable
        onChangeSelection={({ value }) => choose(value)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ sorts: { paddingHorizontal: 16, paddingVertical: 8 } });
