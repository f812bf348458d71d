import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { getProjectDetail } from '@/app/api/projects';
import { useSubmit } from '@/app/components';
import { toRequestState } from '@/app/components/lists';
import { logUserAction } from '@/app/core/analytics';
import { isRejection } from '@/app/core/request';
import { strings } from '@/app/texts';
import { hideToast, toast } from '@/ui-kit';
import { projectBookUnit } from '../operations';
import type { UnitProject } from './types';

const source = { source: 'listing' };

/** A unit's project, which may have come with the unit already, and the unit's reservation. */
export function useProjectBooking(projectId: number, listing_id: number, given?: UnitProject) {
  const known = given?.id === projectId ? given : undefined;
  const search = useQuery({
    queryKey: ['getProjectDetail', projectId],
    queryFn: () => getProjectDetail(projectId),
    enabled: !known,
  });
  const project: UnitProject | undefined = known ?? search.data ?? undefined;

  const { submit, isPending } = useSubmit(['projectBookUnit', listing_id], async () => {
    await projectBookUnit({ project_id: projectId, listing_id });
    logUserAction('project_interest_success', source);
    toast({ body: strings('information_sent_confirm') });
  });

  // The toast does not say which unit it is about, so it goes when another one is shown.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another unit ends it
  useEffect(() => hideToast, [listing_id]);

  return {
    project,
    isMissing: !project && (search.data === null || (search.isError && isRejection(search.error))),
    request: toRequestState(search, 'page_not_loaded'),
    bookProjectUnit: submit,
    isBooking: isPending,
  };
}
