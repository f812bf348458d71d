import { StyleSheet, View } from 'react-native';
import { useCategories } from '@/app/api/categories';
import { type CRMClient, deleteClient, updateClient } from '@/app/api/crm';
import { useSubmit } from '@/app/components';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { appendZeroToPhone } from '@/app/domain';
import { strings, type TranslationKey } from '@/app/texts';
import { colors, SwipeableRow, showDialog, TarvikText } from '@/ui-kit';

const showConfirmation = (question: TranslationKey, onYes: () => void) =>
  showDialog({
    title: strings('tarvik'),
    message: strings(question),
    cancelable: true,
    buttons: { neutral: { text: strings('no') }, positive: { text: strings('yes'), onPress: onYes } },
  });

interface ClientItemProps {
  client: CRMClient;
  /** Called after the client was archived or deleted. */
  onDelete: () => void;
}

export function ClientItem({ client, onDelete }: ClientItemProps) {
  const { client_id, task_id, name, about, phone, priority, listing_category } = client;
  const { navigate } = useAppNavigation();
  const { categories } = useCategories();
  const archiving = useSubmit(['updateClient', client_id], async () => {
    await updateClient({ client_id, archived: true, about, name, priority });
    onDelete();
  });
  const deleting = useSubmit(['deleteClient', client_id], async () => {
    await deleteClient(client_id);
    onDelete();
  });

  if (!task_id) return null;
  const category = categories.find(({ id }) => id === listing_category)?.[appConfig.lang];
  return (
    <View style={styles.line}>
      <SwipeableRow
        name={name}
        onPress={() => navigate('CRMTaskDetailsScreen', { taskId: task_id, clientId: client_id })}
        actions={[
          {
            label: strings('archive'),
            color: 'assistant',
            onPress: () => showConfirmation('client_archive_confirmation', archiving.submit),
          },
          {
            label: strings('edit'),
            color: 'secondary',
            onPress: () => navigate('CRMEditClientScreen', { client }),
            closesRow: true,
          },
          {
            label: strings('delete'),
            color: 'attention',
            onPress: () => showConfirmation('client_delete_confirmation', deleting.submit),
          },
        ]}
        style={styles.content}
      >
        <View style={styles.texts}>
          <TarvikText color={colors.PRIMARY_07}>{name}</TarvikText>
          <TarvikText type="body-2">{appendZeroToPhone(phone)}</TarvikText>
          {category && (
            <TarvikText type="body-3" color={colors.GRAY_05}>
              {category}
            </TarvikText>
          )}
        </View>
        <TarvikText type="body-3" color={priority === 'high' ? colors.YELLOW_08 : colors.GRAY}>
          {strings(priority)}
        </TarvikText>
      </SwipeableRow>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { borderBottomWidth: 1, borderBottomColor: colors.GRAY_02 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  texts: { flex: 1, gap: 2 },
});
