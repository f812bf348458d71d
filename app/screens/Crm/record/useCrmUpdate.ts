import { useQueryClient } from '@tanstack/react-query';
import { changeTaskUpdate, createTaskUpdate, getClient, getTaskUpdates } from '@/app/api/crm';
import { asList } from '@/app/core/helpers';
import { useOwnQuery } from '@/app/state';
import { strings } from '@/app/texts';
import { toast } from '@/ui-kit';

/** A client, and what has happened since the client's task was planned. */
export function useClientRecord(taskId: number, clientId?: number | null) {
  const client = useOwnQuery({
    queryKey: ['getClient', clientId],
    queryFn: () => getClient(clientId ?? 0),
    enabled: Boolean(clientId),
  });
  const updates = useOwnQuery({
    queryKey: ['getTaskUpdates', taskId],
    queryFn: async () => asList((await getTaskUpdates({ task_id: taskId, offset: 0 }))?.updates),
  });
  return { client, updates };
}

/** Saves an update, and then shows it in the list. */
export function useCrmUpdate() {
  const queryClient = useQueryClient();

  const saving =
    <Update>(save: (update: Update) => Promise<unknown>) =>
    async (update: Update, onSuccess: () => void) => {
      await save(update);
      queryClient.invalidateQueries({ queryKey: ['getTaskUpdates'] });
      onSuccess();
      toast({ type: 'success', body: strings('crm_new_task_update_success') });
    };

  return { newUpdate: saving(createTaskUpdate), changeUpdate: saving(changeTaskUpdate) };
}
