import { type ReactElement, useCallback, useState } from 'react';
import { ecensGATracker } from '@/app/api/analytics';
import { PagedList, type PagedListProps } from '@/app/components/lists';
import type { ProjectUnit } from '../operations';
import type { UnitProject } from '../unit/types';
import { ProjectUnitSummary } from './ProjectUnitSummary';
import type { ProjectUnits } from './useProjectUnits';

export interface UnitListProps extends Pick<PagedListProps<ProjectUnit>, 'onScroll'> {
  project: UnitProject;
  units: ProjectUnits['units'];
  header?: ReactElement;
}

const viewability = { itemVisiblePercentThreshold: 50, minimumViewTime: 1000 };

export function UnitList({ project, units, header, onScroll }: UnitListProps) {
  const { rows } = units;
  const renderRow = useCallback(
    (unit: ProjectUnit) => (
      <ProjectUnitSummary project={project} listing={unit} listings={rows} cardTitle={unit.unit_code} />
    ),
    [project, rows],
  );
  // React Native lists don't allow `onViewableItemsChanged` to change after the first render.
  const [reportViewedUnits] = useState(
    () =>
      ({ viewableItems }: { viewableItems: { item: ProjectUnit }[] }) => {
        ecensGATracker().logViewItemList(
          viewableItems.map(({ item }) => item),
          `project-${project.id}`,
        );
      },
  );

  return (
    <PagedList
      list={units}
      renderRow={renderRow}
      ListHeaderComponent={header}
      onScroll={onScroll}
      scrollEventThrottle={16}
      onViewableItemsChanged={reportViewedUnits}
      viewabilityConfig={viewability}
    />
  );
}
