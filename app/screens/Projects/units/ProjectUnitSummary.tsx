import { memo } from 'react';
import { ListingSummary } from '@/app/components/listing';
import { useAppNavigation } from '@/app/core/navigation';
import type { ElasticListing } from '@/app/domain';
import type { ProjectUnit } from '../operations';
import type { UnitProject } from '../unit/types';

interface ProjectUnitSummaryProps {
  project: UnitProject;
  listing: ProjectUnit;
  /** Listings for the next and previous buttons of the unit's screen. */
  listings: ProjectUnit[];
  cardTitle?: string | null;
}

export const ProjectUnitSummary = memo(function ProjectUnitSummary(props: ProjectUnitSummaryProps) {
  const { project, listing, listings, cardTitle } = props;
  const { push } = useAppNavigation();
  return (
    <ListingSummary
      // This cast is safe: `ListingSummary` reads no field that project units lack.
      listing={listing as ElasticListing}
      cardTitle={cardTitle ?? undefined}
      showRefresh={false}
      onSelect={() => push('ProjectUnitDetailScreen', { listing, listings, project, projectId: project.id })}
    />
  );
});
