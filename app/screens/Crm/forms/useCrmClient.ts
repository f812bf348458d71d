import { useQueryClient } from '@tanstack/react-query';
import { type CRMPriorities, createClientTask, updateClient } from '@/app/api/crm';
import { useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { showFailure } from '@/app/core/request';
import { strings, type TranslationKey } from '@/app/texts';
import { toast } from '@/ui-kit';

export interface NewClient {
  source: 'tarvik' | 'other';
  listingId?: number;
  category: number;
  phone: string;
  name: string;
  priority: CRMPriorities;
  reminder: boolean;
  reminderTime?: number;
  nextStep: string;
}

interface EditedClient {
  clientId: number;
  name: string;
  priority: CRMPriorities;
  about: string;
}

export function useCrmClient() {
  const queryClient = useQueryClient();
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();

  function end(isSaved: boolean, success: TranslationKey) {
    if (!isSaved) return showFailure(strings('error_something_wrong'));
    queryClient.invalidateQueries({ queryKey: ['crmClients'] });
    toast({ type: 'success', body: strings(success) });
    if (isCurrentScreen()) navigate('CRMClientsScreen');
  }

  return {
    createNew: async (client: NewClient) => {
      const { source, listingId, category, phone, name, priority, reminder, reminderTime, nextStep } = client;
      const created = await createClientTask({
        client: { phone, name, about: '' },
        task: {
          title: nextStep,
          listing_id: (source === 'tarvik' && listingId) || 0,
          priority,
          source,
          remind_time: (reminder && reminderTime) || 0,
          listing_category: category,
        },
      });
      end(Boolean(created), 'crm_new_client_success');
    },
    /** An archived client is active again. */
    updateExistingClient: async ({ clientId, ...client }: EditedClient) => {
      const answer = await updateClient({ client_id: clientId, ...client, archived: false });
      end(answer !== false, 'crm_edit_client_success');
    },
  };
}
