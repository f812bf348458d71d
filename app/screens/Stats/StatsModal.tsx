import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { asList } from '@/app/core/helpers';
import { useAppSelector } from '@/app/core/store';
import { strings, type TranslationKey } from '@/app/texts';
import { TarvikButtonsGroup } from '@/ui-kit';
import { AveragePricesStats } from './AveragePricesStats';
import { DistrictRateStats } from './DistrictRateStats';
import { MojStats } from './moj/MojStats';

// Categories for which average prices are shown: flats for rent, land for sale, and villas for sale. In other
// categories, an average price is not meaningful.
const PRICED_CATEGORIES = [1, 2, 3];

interface Tab {
  title: TranslationKey;
  Content: ComponentType;
}

const tabs = {
  district_rates: { title: 'rating', Content: DistrictRateStats },
  average_prices_stats: { title: 'average_prices', Content: AveragePricesStats },
  moj_stats: { title: 'moj_stats', Content: MojStats },
} satisfies Record<string, Tab>;

type TabName = keyof typeof tabs;

/** Shows ratings, average prices, and deals for the district at the center of the map. */
export function StatsModal() {
  const [chosen, setChosen] = useState<TabName>('district_rates');
  const hasPrices = useAppSelector(
    ({ listing, filter }) =>
      asList(listing.stats?.values).length > 0 && PRICED_CATEGORIES.includes(filter.category),
  );
  const names = (Object.keys(tabs) as TabName[]).filter(
    (name) => hasPrices || name !== 'average_prices_stats',
  );
  const { Content } = tabs[names.includes(chosen) ? chosen : 'district_rates'];
  return (
    <View style={styles.modal}>
      <TarvikButtonsGroup
        background="gray"
        items={names.map((value) => ({ value, label: strings(tabs[value].title) }))}
        value={chosen}
        onChangeSelection={({ value }) => setChosen(value as TabName)}
      />
      <Content />
    </View>
  );
}

const styles = StyleSheet.create({ modal: { padding: 16, gap: 16 } });
