import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type CRMTask, getTasks } from '@/app/api/crm';
import { appStore } from '@/app/core/store';
import { login } from '@/app/state';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { tap } from '@/testing/userActions';
import { CRMTasksListScreen } from './CRMTasksListScreen';
import { findTasksCreatedOrRemindedOn } from './useCrmTasks';

const getSeconds = (day: number, hour = 0) => Date.UTC(2026, 0, day, hour) / 1000;

test.each([
  ['created and reminded of on different days', getSeconds(4, 9), getSeconds(6, 9), [4, 6]],
  ['without a reminder', getSeconds(4, 9), 0, [4]],
  ['created as the day changes', getSeconds(5), null, [4, 5]],
])('finds a task %s on the expected days', (_, create_time, remind_time, days) => {
  const task = { create_time, remind_time } as CRMTask;
  const matchingDays = [3, 4, 5, 6, 7].filter(
    (day) => findTasksCreatedOrRemindedOn([task], `2026-01-0${day}`).length,
  );
  expect(matchingDays).toEqual(days);
});

test('saves a checked task with all its fields, and unchecks the task when the server rejects it', async () => {
  await renderWithProviders(<CRMTasksListScreen />, { as: 'broker', route: 'CRMTasksListScreen' });
  const task = (await getTasks({}))?.tasks?.find(({ status }) => status === 'active');
  if (!task) throw new Error('The broker has no active task');
  await tap('show_list');
  const name = `${strings('done')}, ${task.title}`;
  const box = (checked: boolean) => screen.findByRole('checkbox', { name, checked });

  const refusal = JSON.stringify({ data: { CRM: { updateTask: false } } });
  const releaseResponse = await server.hold('updateTask', { body: refusal });
  fireEvent.press(await box(false));
  await box(true);
  await releaseResponse();
  await box(false);
  const acceptUpdate = await server.hold('updateTask');
  fireEvent.press(await box(false));
  await box(true);
  // The task stays checked, even if the user changes the view before the response arrives.
  await tap('show_calendar');
  await tap('show_list');
  await box(true);
  await acceptUpdate();
  await box(true);
  const saved = { ...task, status: 'done' };
  await waitFor(async () => expect((await getTasks({}))?.tasks).toContainEqual(saved));
  expect((await server.requests('updateTask')).map(({ variables }) => variables)).toEqual([saved, saved]);
});

test('a task isn’t shown as done if the session expired before it was saved', async () => {
  await renderWithProviders(<CRMTasksListScreen />, { as: 'broker', route: 'CRMTasksListScreen' });
  await tap('show_list');
  const [box] = await screen.findAllByRole('checkbox', { checked: false });
  const { accessibilityLabel: name } = box?.props ?? {};
  const { user } = appStore.getState().auth;
  await server.expireSessions();
  if (box) fireEvent.press(box);
  await waitFor(() => expect(appStore.getState().auth.user).toBeNull());
  const token = server.world.signIn(server.person('broker').user_id);
  if (user) appStore.dispatch(login({ token, user }));
  expect(await screen.findByRole('checkbox', { name })).not.toBeChecked();
});
