/*
 * Lists the average prices of the category chosen in the filter, by half-year or by quarter. Both
 * lists come from the store, and this component fetches no prices itself. The switch at the top
 * sets `isByQuarter`, which selects the list, its order and the function that names the periods.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useCategories } from '@/app/api/categories';
import { appConfig } from '@/app/core/config';
import { asList } from '@/app/core/helpers';
import { useAppSelector } from '@/app/core/store';
import { type ListingStats, numberWithCommas } from '@/app/domain';
import { strings } from '@/app/texts';
import { getSize, TarvikButtonsGroup, TarvikText, TwoToneTable } from '@/ui-kit';
import { getQuarterTimeName, getTimeName } from './periods';

/**
 * Turns missing stats into a list, so the code below can sort and map without checks.
 */
const getPriceValues = (prices: ListingStats | null) => asList(prices?.values);

export function AveragePricesStats() {
  // The buttons work with numbers, so the flag is passed as 0 or 1 and compared with 1 on the way
  // back.
  const [isByQuarter, setIsByQuarter] = useState(false);
  const { categories } = useCategories();
  const categoryId = useAppSelector((state) => state.filter.category);
  const stats = useAppSelector((state) => state.listing.stats);
  const plusStats = useAppSelector((state) => state.listing.plusStats);
  // Stays undefined until a category with this id is in the list, and the title is then empty.
  const category = categories.find(({ id }) => id === categoryId);
  // Quarters are sorted by `order`, highest first: 1, 3, 2 becomes 3, 2, 1, and a missing `order`
  // counts as 0. Half-years aren't sorted but turned round, so their order depends on the one in
  // the store.
  const rows = isByQuarter
    ? getPriceValues(plusStats).sort((first, second) => (second.order ?? 0) - (first.order ?? 0))
    : getPriceValues(stats).reverse();

  return (
    <View style={styles.tab}>
      <TarvikText type="subtitle-3">{category?.[appConfig.lang]}</TarvikText>
      <TarvikButtonsGroup
        items={[
          { value: 0, label: strings('yearly_half') },
          { value: 1, label: strings('yearly_quarter') },
        ]}
        value={Number(isByQuarter)}
        onChangeSelection={({ value }) => setIsByQuarter(value === 1)}
      />
      <ScrollView nestedScrollEnabled persistentScrollbar tabIndex={0} style={styles.table}>
        <TwoToneTable>
          {rows.map(({ time_range, year, price }) => (
            <View key={`${year} ${time_range}`} style={styles.row}>
              <View style={styles.period}>
                <TarvikText type="body-2">{year}</TarvikText>
                <TarvikText type="body-2" customStyle={styles.name}>
                  {(isByQuarter ? getQuarterTimeName : getTimeName)(time_range)}
                </TarvikText>
              </View>
              <TarvikText type="body-2" fontWeight="medium">
                {`${numberWithCommas(price ?? 0)} ${strings('sar')}`}
              </TarvikText>
            </View>
          ))}
        </TwoToneTable>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { gap: 16 },
  table: { maxHeight: getSize(360, 300).height },
  row: { flex: 1, flexDirection: 'row', gap: 8 },
  period: { flex: 1, flexDirection: 'row', gap: 24 },
  name: { flex: 1 },
});
