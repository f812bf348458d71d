import { useQueryClient } from '@tanstack/react-query';
import { type CRMPriorities, createClientTask, updateClient } from '@/app/api/crm';
import { useShowSuccessAndLeaveForm } from '@/app/components/form';
import { useAppNavigation } from '@/app/core/navigation';
import type { TranslationKey } from '@/app/texts';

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
  const endForm = useShowSuccessAndLeaveForm();

  function closeForm(success: TranslationKey) {
    queryClient.invalidateQueries({ queryKey: ['crmClients'] });
    endForm(success, () => navigate('CRMClientsScreen'));
  }

  return {
    createNew: async (client: NewClient) => {
      const { source, listingId, category, phone, name, priority, reminder, reminderTime, nextStep } = client;
      await createClientTask({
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
      closeForm('crm_new_client_success');
    },
    /** Saves the client. An archived client becomes active again. */
    updateExistingClient: async ({ clientId, ...client }: EditedClient) => {
      await updateClient({ client_id: clientId, ...client, archived: false });
      closeForm('crm_edit_client_success');
    },
  };
}
