import { useSubmit } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { MutationFailedError } from '@/app/core/request';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { createProjectLead } from '../operations';

/** Returns a `submit` function that asks the advertiser of a project to contact the user. */
export function useRequestContactAndReturnToMap(projectId: number) {
  const { resetToMap } = useAppNavigation();
  return useSubmit(['createProjectLead', projectId], async () => {
    await createProjectLead(projectId).catch((error) => {
      throw error instanceof MutationFailedError
        ? new MutationFailedError(strings('project_lead_failed'))
        : error;
    });
    toast({ body: strings('request_sent') });
    resetToMap();
  });
}
