import { useMemo, useState } from 'react';
import { type CRMPriorities, type CRMStatuses, type CRMTask, getTasks, updateTask } from '@/app/api/crm';
import { toRequestState } from '@/app/components/lists';
import { asList } from '@/app/core/helpers';
import { useOwnQuery } from '@/app/state';
import { shortFormat, unixFormat, utc } from '@/app/texts';
import type { CalendarDay, DayMarking } from '@/ui-kit';

const none: CRMTask[] = [];

const timesOf = ({ create_time, remind_time }: CRMTask) => [create_time, remind_time || create_time];

/** Marked are the days of the device's own calendar. */
function markDays(tasks: CRMTask[], selected?: string) {
  const marks: Record<string, DayMarking> = {};
  for (const seconds of tasks.flatMap(timesOf)) marks[shortFormat(seconds * 1000, '-')] = { marked: true };
  if (selected) marks[selected] = { ...marks[selected], selected: true };
  return marks;
}

/** The tasks of a day, which lasts from one midnight in UTC to the next, as reminders are kept. */
export function findInDay(tasks: CRMTask[], date: string) {
  const [start, end] = [unixFormat(date), unixFormat(utc(date).add(1, 'day'))].map(Number);
  return tasks.filter((task) =>
    timesOf(task).some((seconds) => seconds >= Number(start) && seconds <= Number(end)),
  );
}

export const changeTaskStatus = (status: CRMStatuses, task: CRMTask) => updateTask({ ...task, status });

export function useCrmTasks() {
  const [selectedDate, setSelectedDate] = useState<CalendarDay>();
  const [status, setStatus] = useState<CRMStatuses | ''>('');
  const [priority, setPriority] = useState<CRMPriorities | ''>('');

  const query = useOwnQuery({
    queryKey: ['getTasks', status, priority],
    queryFn: async () => {
      const page = await getTasks({
        offset: 0,
        status: status || undefined,
        priority: priority || undefined,
      });
      return asList(page?.tasks);
    },
    // A card keeps the status that it was first drawn with: that of an earlier visit may be out of date.
    gcTime: 0,
  });
  const tasks = query.data ?? none;
  const day = selectedDate?.dateString;

  return {
    tasks,
    request: toRequestState(query, 'tasks_not_loaded'),
    markedDates: useMemo(() => markDays(tasks, day), [tasks, day]),
    tasksInDay: useMemo(() => (day ? findInDay(tasks, day) : []), [tasks, day]),
    setSelectedDate,
    status,
    setStatus,
    priority,
    setPriority,
  };
}

export type CrmTasks = ReturnType<typeof useCrmTasks>;
