import { memo } from 'react';
import { ListingSummary } from '@/app/components/listing';
import { useAppNavigation } from '@/app/core/navigation';
import type { ElasticListing } from '@/app/domain';
import type { ProjectUnit } from '../operations';
import type { UnitProject } from '../unit/types';

interface ProjectUnitSummaryProps {
  project: UnitProject;
  listing: ProjectUnit;
  /** The list that its page steps through. */
  listings: ProjectUnit[];
  cardTitle?: string | null;
}

export const ProjectUnitSummary = memo(function ProjectUnitSummary(props: ProjectUnitSummaryProps) {
  const { project, listing, listings, cardTitle } = props;
  const { push } = useAppNavigation();
  return (
    <ListingSummary
      // A row reads nothing that only hits of the general search have.
      listing={listing as ElasticListing}
      cardTitle={cardTitle ?? undefined}
      showRefresh={false}
      onSelect={() => push('ProjectUnitDetailScreen', { listing, listings, project, projectId: project.id })}
    />
  );
});
