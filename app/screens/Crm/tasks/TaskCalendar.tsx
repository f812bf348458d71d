import { StyleSheet } from 'react-native';
import { appConfig } from '@/app/core/config';
import { colors, rounded, TarvikCalendar } from '@/ui-kit';
import { CalendarDateItem } from './CalendarDateItem';
import { CalendarTaskListCard } from './CalendarTaskListCard';
import type { CrmTasks } from './useCrmTasks';

export const TaskCalendar = ({ markedDates, setSelectedDate, tasksInDay }: CrmTasks) => (
  <>
    <TarvikCalendar
      locale={appConfig.lang}
      enableSwipeMonths
      dayComponent={CalendarDateItem}
      markedDates={markedDates}
      onDayPress={setSelectedDate}
      style={styles.calendar}
    />
    {tasksInDay.map((task) => (
      <CalendarTaskListCard key={task.task_id} task={task} />
    ))}
  </>
);

const styles = StyleSheet.create({ calendar: { backgroundColor: colors.WHITE, ...rounded.sm } });
