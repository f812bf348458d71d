import { StyleSheet, View } from 'react-native';
import { strings } from '@/app/texts';
import { TarvikButtonsGroup } from '@/ui-kit';
import type { MyListingType } from './useMyListings';

export type Tab = 'active' | 'expired';

interface MyListingFiltersProps {
  tab: Tab;
  setTab: (tab: Tab) => void;
  type?: MyListingType;
  setType: (type: MyListingType) => void;
  totalSale?: number;
  totalRent?: number;
}

const addCount = (label: string, total?: number) => (total === undefined ? label : `${label} (${total})`);

export const MyListingFilters = ({
  tab,
  setTab,
  type,
  setType,
  totalSale,
  totalRent,
}: MyListingFiltersProps) => (
  <View style={styles.groups}>
    <TarvikButtonsGroup
      items={[
        { label: strings('my_ads'), value: 'active' },
        { label: strings('expired_ads'), value: 'expired' },
      ]}
      value={tab}
      onChangeSelection={({ value }) => setTab(value as Tab)}
    />
    {tab === 'active' && (
      <TarvikButtonsGroup
        items={[
          { label: addCount(strings('for_sale'), totalSale), value: 'for_sale' },
          { label: addCount(strings('for_rent'), totalRent), value: 'for_rent' },
        ]}
        value={type}
        onChangeSelection={({ value }) => setType(value as MyListingType)}
      />
    )}
  </View>
);

const styles = StyleSheet.create({ groups: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 } });
