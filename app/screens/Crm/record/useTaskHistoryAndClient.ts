import { useQueryClient } from '@tanstack/react-query';
import { changeTaskUpdate, createTaskUpdate, getClient, getTaskUpdates } from '@/app/api/crm';
import { asList } from '@/app/core/helpers';
import { useSignedInQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';

/** Loads a client, and the updates (progress entries) of a CRM task for this client. */
export function useTaskHistoryAndClient(taskId: number, clientId?: number | null) {
  const client = useSignedInQuery({
    queryKey: ['getClient', clientId],
    queryFn: () => getClient(clientId ?? 0),
    enabled: Boolean(clientId),
  });
  const updates = useSignedInQuery({
    queryKey: ['getTaskUpdates', taskId],
    queryFn: async () => asList((await getTaskUpdates({ task_id: taskId, offset: 0 }))?.updates),
  });
  return { client, updates };
}

/**
 * Returns functions that add or edit an update, which is a progress entry of a CRM task. Both then reload the
 * task's updates.
 */
export function useCrmUpdate() {
  const queryClient = useQueryClient();

  const createSaveFunction =
    <Update>(save: (update: Update) => Promise<unknown>) =>
    async (update: Update, onSuccess: () => void) => {
      await save(update);
      queryClient.invalidateQueries({ queryKey: ['getTaskUpdates'] });
      onSuccess();
      toast({ type: 'success', body: strings('crm_new_task_update_success') });
    };

  return {
    newUpdate: createSaveFunction(createTaskUpdate),
    changeUpdate: createSaveFunction(changeTaskUpdate),
  };
}
