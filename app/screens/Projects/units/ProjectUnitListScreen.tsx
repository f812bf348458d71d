import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { useState } from 'react';
import { AppLayout } from '@/app/components';
import { isEmpty } from '@/app/core/helpers';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, TarvikButton, TopAppBar } from '@/ui-kit';
import { UnitFilterDrawer } from './UnitFilterDrawer';
import { UnitList } from './UnitList';
import { AreaFilter, FloorFilter, PriceFilter, RoomsFilter } from './unitFilters';
import { useProjectUnits } from './useProjectUnits';

export function ProjectUnitListScreen() {
  const { project } = useAppRoute<'ProjectUnitListScreen'>().params;
  const search = useProjectUnits({ project_id: project.id });
  const [isFilterOpen, setIsFilterOpen] = useState(false);

  const filterButton = (
    <TarvikButton
      type={isEmpty(search.searchFields) ? 'outline' : 'fill'}
      color="assistant"
      icon={SlidersHorizontal}
      accessibilityLabel={strings('filter')}
      onPress={() => setIsFilterOpen(true)}
    />
  );
  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={<TopAppBar text={strings('units')} right={filterButton} />}
    >
      <UnitList project={project} units={search.units} />
      <UnitFilterDrawer
        visible={isFilterOpen}
        onDismiss={() => setIsFilterOpen(false)}
        clearTitle="reset_search"
        onClear={search.resetSearch}
      >
        <RoomsFilter search={search} />
        <PriceFilter search={search} />
        <AreaFilter search={search} />
        <FloorFilter search={search} />
      </UnitFilterDrawer>
    </AppLayout>
  );
}
