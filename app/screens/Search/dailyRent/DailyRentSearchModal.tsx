import { StyleSheet, View } from 'react-native';
import { SearchFieldInput } from '@/app/components/search';
import { useAppDispatch, useAppSelector } from '@/app/core/store';
import { searchFields } from '@/app/domain';
import {
  closeGlobalModal,
  type DailyRentFilter,
  resetSearch,
  updateSingleDailyRentFilter,
  updateSingleFilter,
} from '@/app/state';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';
import { SearchButton } from '../SearchButton';

const keys = ['beds', 'price', 'livings', 'wc', 'furnished', 'ketchen'];
const fields = keys.flatMap((key) => searchFields.find((field) => field.key === key) ?? []);

function DailyRentFilters() {
  const dispatch = useAppDispatch();
  const { filters, dailyRentFilter } = useAppSelector((state) => state.filter);
  // The price depends on the dates, so the price filter is shown only after dates are chosen.
  const hasDates = dailyRentFilter?.bookingCheckInTimestamp && dailyRentFilter.bookingCheckOutTimestamp;

  return fields.map((field) => {
    if (field.key !== 'price') {
      return (
        <SearchFieldInput
          key={field.key}
          field={field}
          value={filters[field.key]}
          onChange={(value) => dispatch(updateSingleFilter({ key: field.key, value }))}
        />
      );
    }
    if (!hasDates) return null;
    return (
      <SearchFieldInput
        key={field.key}
        field={field}
        value={dailyRentFilter.price}
        onChange={(value) =>
          dispatch(updateSingleDailyRentFilter({ key: 'price', value: value as DailyRentFilter['price'] }))
        }
      />
    );
  });
}

export function DailyRentSearchModal() {
  const dispatch = useAppDispatch();
  const close = () => dispatch(closeGlobalModal());

  return (
    <View style={styles.column}>
      <DailyRentFilters />
      <View style={styles.buttons}>
        <SearchButton onPress={close} />
        <TarvikButton
          type="outline"
          color="assistant"
          title={strings('reset_search')}
          onPress={() => {
            dispatch(resetSearch());
            close();
          }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { padding: 16, gap: 16 },
  buttons: { gap: 12 },
});
