import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { getProjectDetail } from '@/app/api/projects';
import { useSubmit } from '@/app/components';
import { logUserAction } from '@/app/core/analytics';
import { strings } from '@/app/texts';
import { hideToast, toast } from '@/ui-kit';
import { projectBookUnit } from '../operations';
import type { UnitProject } from './types';

const source = { source: 'listing' };

/**
 * Returns the project of a unit and a function that reserves the unit. Loads the project only if it wasn't
 * passed in.
 */
export function useProjectBooking(projectId: number, listing_id: number, loadedProject?: UnitProject) {
  const matchingProject = loadedProject?.id === projectId ? loadedProject : undefined;
  const search = useQuery({
    queryKey: ['getProjectDetail', projectId],
    queryFn: () => getProjectDetail(projectId),
    enabled: !matchingProject,
  });
  const project: UnitProject | undefined = matchingProject ?? search.data ?? undefined;

  const { submit, isPending } = useSubmit(['projectBookUnit', listing_id], async () => {
    await projectBookUnit({ project_id: projectId, listing_id });
    logUserAction('project_interest_success', source);
    toast({ body: strings('information_sent_confirm') });
  });

  // The toast doesn't name the unit, so it must disappear when another unit is shown.
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when another unit is shown
  useEffect(() => hideToast, [listing_id]);

  return {
    project,
    search,
    bookProjectUnit: submit,
    isBooking: isPending,
  };
}
