import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type CRMTask, getTasks } from '@/app/api/crm';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { CRMTasksListScreen } from './CRMTasksListScreen';
import { findInDay } from './useCrmTasks';

const at = (day: number, hour = 0) => Date.UTC(2026, 0, day, hour) / 1000;

test.each([
  ['created and reminded of on different days', at(4, 9), at(6, 9), [4, 6]],
  ['without a reminder', at(4, 9), 0, [4]],
  ['created as the day changes', at(5), null, [4, 5]],
])('a task %s is found on its days', (_, create_time, remind_time, days) => {
  const task = { create_time, remind_time } as CRMTask;
  const found = [3, 4, 5, 6, 7].filter((day) => findInDay([task], `2026-01-0${day}`).length);
  expect(found).toEqual(days);
});

test('a checked task is saved whole, and goes back when that is refused', async () => {
  await draw(<CRMTasksListScreen />, { as: 'broker', route: 'CRMTasksListScreen' });
  const task = (await getTasks({}))?.tasks?.find(({ status }) => status === 'active');
  if (!task) throw new Error('The broker has nothing to do');
  await tap('show_list');
  const name = `${strings('done')}, ${task.title}`;
  const box = (checked: boolean) => screen.findByRole('checkbox', { name, checked });

  const refusal = JSON.stringify({ data: { CRM: { updateTask: false } } });
  const refuse = await server.hold('updateTask', { body: refusal });
  fireEvent.press(await box(false));
  await box(true);
  await refuse();
  await box(false);
  fireEvent.press(await box(false));
  await box(true);
  const saved = { ...task, status: 'done' };
  await waitFor(async () => expect((await getTasks({}))?.tasks).toContainEqual(saved));
  expect((await server.requests('updateTask')).map(({ variables }) => variables)).toEqual([saved, saved]);
});
