import { StyleSheet } from 'react-native';
import type { Thread } from '@/app/api/chat';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { TarvikButton } from '@/ui-kit';

/** Opens the CRM task of a reminder message. */
export function CRMButton({ message: { reminder, attachment } }: { message: Thread }) {
  const { navigate } = useAppNavigation();
  if (!reminder && attachment?.type !== 'APPRAISAL') return null;

  function open() {
    const taskId = reminder?.task?.task_id;
    if (taskId) navigate('CRMTaskDetailsScreen', { taskId, clientId: reminder?.client?.client_id });
  }
  return <TarvikButton title={strings('show_details')} onPress={open} containerStyle={styles.button} />;
}

const styles = StyleSheet.create({ button: { marginVertical: 6 } });
