import { useSubmit } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { RefusedError } from '@/app/core/request';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { createProjectLead } from '../operations';

/** Asks the advertiser to get in touch. */
export function useProjectLead(projectId: number) {
  const { resetToMap } = useAppNavigation();
  return useSubmit(['createProjectLead', projectId], async () => {
    await createProjectLead(projectId).catch((error) => {
      throw error instanceof RefusedError ? new RefusedError(strings('project_lead_failed')) : error;
    });
    toast({ body: strings('request_sent') });
    resetToMap();
  });
}
