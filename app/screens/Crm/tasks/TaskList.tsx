import { StyleSheet, View } from 'react-native';
import type { CRMPriorities, CRMStatuses } from '@/app/api/crm';
import { strings } from '@/app/texts';
import { TarvikDropdown } from '@/ui-kit';
import { getCrmPriorityOptions } from '../options';
import { CalendarTaskListCard } from './CalendarTaskListCard';
import type { CrmTasks } from './useCrmTasks';

function TaskFilters({ priority, setPriority, status, setStatus }: CrmTasks) {
  const all = { label: strings('all'), value: '' };
  const field = { background: 'white', containerStyle: styles.filter };
  return (
    <View style={styles.row}>
      <TarvikDropdown
        {...field}
        title={strings('priority')}
        items={[all, ...getCrmPriorityOptions()]}
        value={priority}
        onChangeValue={({ value }) => setPriority(value as CRMPriorities | '')}
      />
      <TarvikDropdown
        {...field}
        title={strings('task_status')}
        items={[
          all,
          { label: strings('agent_verification_active'), value: 'active' },
          { label: strings('done'), value: 'done' },
        ]}
        value={status}
        onChangeValue={({ value }) => setStatus(value as CRMStatuses | '')}
      />
    </View>
  );
}

export const TaskList = (crm: CrmTasks) => (
  <>
    <TaskFilters {...crm} />
    {crm.tasks.map((task) => (
      <CalendarTaskListCard key={task.task_id} task={task} />
    ))}
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  filter: { flex: 1 },
});
