import { StyleSheet, View } from 'react-native';
import type { CRMTask } from '@/app/api/crm';
import { useSubmit } from '@/app/components';
import { useAppNavigation } from '@/app/core/navigation';
import { dateTimeFormat, strings } from '@/app/texts';
import { BaseTarvikPressable, colors, TarvikCheckbox, TarvikText } from '@/ui-kit';
import { TaskDetailBackground } from './TaskDetailBackground';
import { changeTaskStatus } from './useCrmTasks';

export function CalendarTaskListCard({ task }: { task: CRMTask }) {
  const { task_id: taskId, client_id: clientId, title, remind_time, create_time, priority } = task;
  const { navigate } = useAppNavigation();
  const { submit } = useSubmit(['updateTask', taskId], (isNowDone: boolean) =>
    changeTaskStatus(isNowDone ? 'done' : 'active', task),
  );

  return (
    <TaskDetailBackground style={styles.card}>
      <TarvikCheckbox
        accessibilityLabel={[strings('done'), title].filter(Boolean).join(', ')}
        value={task.status === 'done'}
        onValueChange={submit}
        containerStyle={styles.box}
      />
      <BaseTarvikPressable
        onPress={() => navigate('CRMTaskDetailsScreen', { taskId, clientId })}
        containerStyle={styles.fill}
        style={styles.content}
      >
        <TarvikText>{title}</TarvikText>
        <View style={styles.line}>
          <TarvikText type="body-3" color={colors.GRAY_05} containerStyle={styles.time}>
            {dateTimeFormat((remind_time || create_time) * 1000, true)}
          </TarvikText>
          <TarvikText type="body-3" color={colors.GRAY_05} containerStyle={styles.fill}>
            {strings(priority)}
          </TarvikText>
        </View>
      </BaseTarvikPressable>
    </TaskDetailBackground>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  box: { width: 48, paddingStart: 8 },
  fill: { flex: 1 },
  content: { gap: 4, padding: 12, paddingStart: 4 },
  line: { flexDirection: 'row' },
  time: { width: '70%' },
});
