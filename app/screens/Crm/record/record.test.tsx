import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createTaskUpdate, getClients, getTaskUpdates } from '@/app/api/crm';
import { appConfig } from '@/app/core/config';
import { type AppStore, setAppStore } from '@/app/core/store';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { CRMTaskDetailsScreen } from './CRMTaskDetailsScreen';

const REMINDER = Date.UTC(2031, 0, 10, 21, 30);

beforeEach(() => {
  setAppStore({ getState: () => ({ auth: {} }) } as AppStore);
  appConfig.tokens.auth.current = server.world.signIn(server.person('broker').user_id);
});

test('keeps unchanged fields of an edited update, and removes a reminder that is switched off', async () => {
  const client = (await getClients({}))?.clients?.[0];
  if (!client?.task_id) throw new Error('The broker has no clients');
  const { task_id: taskId, client_id: clientId, name } = client;
  await createTaskUpdate({ task_id: taskId, title: 'With', img: 'living-3.jpg', remind_time: REMINDER });
  await createTaskUpdate({ task_id: taskId, title: 'Without', remind_time: 0 });
  const [without, withBoth] = (await getTaskUpdates({ task_id: taskId }))?.updates ?? [];

  await renderWithProviders(<CRMTaskDetailsScreen />, {
    as: 'broker',
    route: 'CRMTaskDetailsScreen',
    params: { taskId, clientId },
  });
  await screen.findByText(name);
  const edit = async (update_id = 0, change = () => {}) => {
    fireEvent.press(await screen.findByRole('button', { name: `${strings('edit')} ${update_id}` }));
    const save = await screen.findByRole('button', { name: strings('edit') });
    change();
    fireEvent.press(save);
    await waitFor(() => expect(screen.queryByText(strings('crm_client_reminder'))).not.toBeOnTheScreen());
  };
  await edit(withBoth?.update_id);
  await edit(without?.update_id);
  await edit(withBoth?.update_id, () => {
    expect(screen.getByText(/^10 \/ 1 \/ 2031 09:30 PM$/)).toBeTruthy();
    fireEvent.press(screen.getByRole('switch'));
  });
  expect((await server.requests('changeTaskUpdate')).map(({ variables }) => variables)).toEqual([
    { update_id: withBoth?.update_id, remind_time: REMINDER, img: 'living-3.jpg' },
    { update_id: without?.update_id, remind_time: 0 },
    { update_id: withBoth?.update_id, remind_time: 0, img: 'living-3.jpg' },
  ]);
});
