import { useState } from 'react';
import { type CRMPriorities, type CRMStatuses, type CRMTask, getTasks, updateTask } from '@/app/api/crm';
import { toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { queryClient } from '@/app/core/queryClient';
import { resolveOnSessionChange } from '@/app/core/session';
import { useSignedInQuery } from '@/app/state';
import { shortFormat, unixFormat, utc } from '@/app/texts';
import type { CalendarDay, DayMarking } from '@/ui-kit';

const getTaskTimes = ({ create_time, remind_time }: CRMTask) => [create_time, remind_time || create_time];

/** Marks the days that have tasks, in the device's time zone. */
function markDays(tasks: CRMTask[], selected?: string) {
  const marks: Record<string, DayMarking> = {};
  for (const seconds of tasks.flatMap(getTaskTimes))
    marks[shortFormat(seconds * 1000, '-')] = { marked: true };
  if (selected) marks[selected] = { ...marks[selected], selected: true };
  return marks;
}

/**
 * Returns the tasks that were created on this day or have a reminder on this day. Uses UTC days, because the
 * local time of a reminder is stored as if it were UTC.
 */
export function findTasksCreatedOrRemindedOn(tasks: CRMTask[], date: string) {
  const [start, end] = [unixFormat(date), unixFormat(utc(date).add(1, 'day'))].map(Number);
  return tasks.filter((task) =>
    getTaskTimes(task).some((seconds) => seconds >= Number(start) && seconds <= Number(end)),
  );
}

const showStatus = (status: CRMStatuses, taskId: number) =>
  queryClient.setQueriesData<CRMTask[]>({ queryKey: ['getTasks'] }, (tasks) =>
    tasks?.map((task) => (task.task_id === taskId ? { ...task, status } : task)),
  );

/** Shows the new status while it is being saved, and the old one again if that fails. */
export async function changeTaskStatus(status: CRMStatuses, task: CRMTask) {
  let savedStatus = task.status;
  showStatus(status, task.task_id);
  try {
    // Undefined if the session has expired. `updateTask` alone would never settle then.
    const isSaved = await resolveOnSessionChange(updateTask({ ...task, status }));
    if (isSaved) savedStatus = status;
  } finally {
    // Again after success, because the list may have been reloaded meanwhile.
    showStatus(savedStatus, task.task_id);
  }
}

export function useCrmTasks() {
  const [selectedDate, setSelectedDate] = useState<CalendarDay>();
  const [status, setStatus] = useState<CRMStatuses | ''>('');
  const [priority, setPriority] = useState<CRMPriorities | ''>('');

  const query = useSignedInQuery({
    queryKey: ['getTasks', status, priority],
    queryFn: async () => {
      const page = await getTasks({
        offset: 0,
        status: status || undefined,
        priority: priority || undefined,
      });
      return asList(page?.tasks);
    },
    // Don't show cached tasks. `updateTask` sends the whole task, so changing the status of an outdated task
    // would also restore its old title.
    gcTime: 0,
  });
  const tasks = query.data ?? [];
  const day = selectedDate?.dateString;

  return {
    tasks,
    request: toRequestState(query, 'tasks_not_loaded'),
    markedDates: markDays(tasks, day),
    tasksInDay: day ? findTasksCreatedOrRemindedOn(tasks, day) : [],
    setSelectedDate,
    status,
    setStatus,
    priority,
    setPriority,
  };
}

export type CrmTasks = ReturnType<typeof useCrmTasks>;
