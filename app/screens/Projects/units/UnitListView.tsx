import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isEmpty } from '@/app/core/helpers';
import { strings } from '@/app/texts';
import { colors, TarvikButton, TarvikText } from '@/ui-kit';
import { SortButton } from '../parts/SortButton';
import type { UnitProject } from '../unit/types';
import { UnitFilterDrawer } from './UnitFilterDrawer';
import { UnitList, type UnitListProps } from './UnitList';
import { BathroomsFilter, LivingRoomsFilter, PriceFilter, RoomsFilter } from './unitFilters';
import { type ProjectUnits, useProjectUnits } from './useProjectUnits';

const sorts = [
  { label: 'sort_normal', sort: {} },
  { label: 'sort_price_high_low', sort: { price: 'desc' } },
  { label: 'sort_price_low_high', sort: { price: 'asc' } },
  { label: 'sort_area_high_low', sort: { area: 'desc' } },
  { label: 'sort_area_low_high', sort: { area: 'asc' } },
] as const;

function UnitControls({ search }: { search: ProjectUnits }) {
  const [isFilterOpen, setIsFilterOpen] = useState(false);
  return (
    <View style={styles.controls}>
      <TarvikText type="subtitle-2" containerStyle={styles.title}>
        {strings('units')}
      </TarvikText>
      <TarvikButton
        color="secondary"
        title={strings('filter')}
        icon={SlidersHorizontal}
        iconColor={isEmpty(search.searchFields) ? colors.GRAY_05 : colors.PRIMARY_07}
        onPress={() => setIsFilterOpen(true)}
      />
      <SortButton options={sorts} onChange={search.updateSortInput} />
      <UnitFilterDrawer
        visible={isFilterOpen}
        onDismiss={() => setIsFilterOpen(false)}
        clearTitle="clear"
        onClear={search.resetSearch}
      >
        <RoomsFilter search={search} />
        <LivingRoomsFilter search={search} />
        <BathroomsFilter search={search} />
        <PriceFilter search={search} />
      </UnitFilterDrawer>
    </View>
  );
}

interface UnitListViewProps extends Pick<UnitListProps, 'onScroll'> {
  project: UnitProject;
  /** Content above the unit list. Rendered as the header of the list, so that both scroll together. */
  children: ReactNode;
}

export function UnitListView({ project, onScroll, children }: UnitListViewProps) {
  const search = useProjectUnits({ project_id: project.id });
  return (
    <UnitList
      project={project}
      units={search.units}
      onScroll={onScroll}
      header={
        <View>
          {children}
          <UnitControls search={search} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: colors.GRAY_01,
  },
  title: { flex: 1 },
});
