import ListTodo from 'lucide-react-native/icons/list-todo';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { CRMUpdate } from '@/app/api/crm';
import { AppLayout, BottomContainer } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { EmptyStateNotice, InlineRequestError, LoadingOrError, toRequestState } from '@/app/components/lists';
import { logScreen } from '@/app/core/analytics';
import { useAppRoute } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { colors, List, TarvikButton } from '@/ui-kit';
import { ClientDetailCard } from './ClientDetailCard';
import { EditUpdateForm } from './EditUpdateForm';
import { NewUpdateForm } from './NewUpdateForm';
import { UpdateCard } from './UpdateCard';
import { useTaskHistoryAndClient } from './useTaskHistoryAndClient';

function ClientRecord() {
  const { taskId, clientId } = useAppRoute<'CRMTaskDetailsScreen'>().params;
  const { client, updates } = useTaskHistoryAndClient(taskId, clientId);
  const [isAdding, setIsAdding] = useState(false);
  const [editedUpdate, setEditedUpdate] = useState<CRMUpdate>();

  function addUpdate() {
    logScreen('task_update_data');
    setIsAdding(true);
  }
  function editUpdate(update: CRMUpdate) {
    logScreen('task_update_data');
    setEditedUpdate(update);
  }
  // If the user has opened another update meanwhile, keep its sheet open when the first update is saved.
  const endEditing = () => setEditedUpdate((current) => (current === editedUpdate ? undefined : current));

  return (
    <AppLayout headerText={strings('client_record')} backgroundColor={colors.GRAY_01}>
      <List
        data={updates.data ?? []}
        keyExtractor={({ update_id }) => String(update_id)}
        renderItem={({ item }) => <UpdateCard update={item} editUpdate={editUpdate} />}
        ListHeaderComponent={
          client.data ? (
            <ClientDetailCard client={client.data} />
          ) : (
            <InlineRequestError request={toRequestState(client, 'profile_not_loaded')} />
          )
        }
        ListEmptyComponent={
          <LoadingOrError
            request={toRequestState(updates, 'tasks_not_loaded')}
            empty={<EmptyStateNotice icon={ListTodo} title={strings('no_tasks_msg')} />}
          />
        }
        contentContainerStyle={styles.list}
      />
      <BottomContainer>
        <TarvikButton title={strings('new_update')} onPress={addUpdate} containerStyle={styles.button} />
      </BottomContainer>
      <NewUpdateForm taskId={taskId} visible={isAdding} onDismiss={() => setIsAdding(false)} />
      <EditUpdateForm update={editedUpdate} onDismiss={endEditing} />
    </AppLayout>
  );
}

export const CRMTaskDetailsScreen = checkAuth(ClientRecord, 'CRMClientsScreen');

const styles = StyleSheet.create({ list: { padding: 12 }, button: { flex: 1 } });
