import CalendarDays from 'lucide-react-native/icons/calendar-days';
import List from 'lucide-react-native/icons/list';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppLayout } from '@/app/components';
import { checkAuth } from '@/app/components/auth';
import { LoadingOrError } from '@/app/components/lists';
import { strings } from '@/app/texts';
import { ClickableIcon, colors, TopAppBar } from '@/ui-kit';
import { TaskCalendar } from './TaskCalendar';
import { TaskList } from './TaskList';
import { useCrmTasks } from './useCrmTasks';

function TasksList() {
  const crm = useCrmTasks();
  const [isCalendar, setIsCalendar] = useState(true);
  const switchMode = (
    <ClickableIcon
      size={30}
      color={colors.PRIMARY}
      icon={isCalendar ? List : CalendarDays}
      accessibilityLabel={strings(isCalendar ? 'show_list' : 'show_calendar')}
      onPress={() => setIsCalendar(!isCalendar)}
    />
  );

  return (
    <AppLayout
      backgroundColor={colors.GRAY_01}
      customHeader={<TopAppBar text={strings('tasks')} right={switchMode} />}
    >
      <ScrollView contentContainerStyle={styles.page}>
        {isCalendar ? <TaskCalendar {...crm} /> : <TaskList {...crm} />}
        {crm.tasks.length === 0 && <LoadingOrError request={crm.request} empty={<View />} />}
      </ScrollView>
    </AppLayout>
  );
}

export const CRMTasksListScreen = checkAuth(TasksList, 'CRMClientsScreen');

const styles = StyleSheet.create({ page: { gap: 12, padding: 12 } });
