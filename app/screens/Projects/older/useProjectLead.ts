import { useOrder } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { createProjectLead } from '../operations';

/** Asks the advertiser to get in touch. */
export function useProjectLead(projectId: number) {
  const { resetToMap } = useAppNavigation();
  return useOrder(['createProjectLead', projectId], async () => {
    await createProjectLead(projectId);
    toast({ body: strings('request_sent') });
    resetToMap();
  });
}
