import { useOrder } from '@/app/components';
import { useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';
import { createProjectLead } from '../operations';

/** Asks the advertiser to get in touch. */
export function useProjectLead(projectId: number) {
  const { navigate } = useAppNavigation();
  const isCurrent = useIsCurrentScreen();
  return useOrder('createProjectLead', async () => {
    const isSent = await createProjectLead(projectId).catch(() => false);
    if (!isSent) {
      toast({ type: 'error', body: strings('project_lead_failed') });
      return;
    }
    toast({ body: strings('request_sent') });
    if (isCurrent()) navigate('MapScreen');
  });
}
