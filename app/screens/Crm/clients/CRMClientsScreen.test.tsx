import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getClients } from '@/app/api/crm';
import { strings } from '@/app/texts';
import { draw } from '@/testing/draw';
import { goBack, tap } from '@/testing/fingers';
import { server } from '@/testing/server';
import { CRMClientsScreen } from './CRMClientsScreen';

const open = async () => {
  const { opened } = await draw(<CRMClientsScreen />, { as: 'broker', route: 'CRMClientsScreen' });
  const [client, other] = (await getClients({}))?.clients ?? [];
  if (!client || !other) throw new Error('The broker has no clients');
  await screen.findByText(client.name);
  return { opened, client, other };
};
const type = (phone: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(strings('enter_client_number')), phone);
const asked = async (name: string) => (await server.requests(name)).map(({ variables }) => variables);

test('a number finds its client; the answer that comes after the search was left finds nobody', async () => {
  const { client, other } = await open();
  await tap('enter_client_number');
  type('0551');
  await screen.findByText(strings('no_tasks_msg'));
  expect(await asked('getClientByPhone')).toEqual([]);
  type(other.phone.replace(/^0/, '+966 '));
  await screen.findByText(other.name);
  expect(screen.queryByText(client.name)).toBeNull();

  fireEvent.press(screen.getByRole('radio', { name: strings('agent_verification_archived') }));
  const [archived] = (await getClients({ archived: true }))?.clients ?? [];
  await screen.findByText(archived?.name ?? '');
  expect(screen.getByPlaceholderText(strings('enter_client_number')).props.value).toBe('');

  const find = await server.hold('getClientByPhone');
  type(other.phone);
  await waitFor(async () => expect(await asked('getClientByPhone')).toHaveLength(2));
  goBack();
  await screen.findByText(client.name);
  await find();
  expect([client, other].map(({ name }) => Boolean(screen.queryByText(name)))).toEqual([true, true]);
});

test('a row archives and deletes its client once that is confirmed', async () => {
  const { client, other } = await open();
  const lists = (await asked('getClients')).length;
  const choose = (name: string, action: 'archive' | 'delete') =>
    act(() => {
      const row = screen.getByRole('button', { name: new RegExp(name) });
      fireEvent(row, 'accessibilityAction', { nativeEvent: { actionName: strings(action) } });
    });
  choose(client.name, 'archive');
  await screen.findByText(strings('client_archive_confirmation'));
  const archive = await server.hold('updateClient');
  await tap('yes');
  await tap('enter_client_number');
  type(other.phone);
  await archive();
  expect(await asked('getClients')).toHaveLength(lists + 1);
  expect(screen.getByPlaceholderText(strings('enter_client_number')).props.value).toBe(other.phone);
  const { client_id, name, about, priority } = client;
  expect(await asked('updateClient')).toEqual([{ client_id, name, about, priority, archived: true }]);

  choose(other.name, 'delete');
  await tap('no');
  await waitFor(() =>
    expect(screen.queryByText(strings('client_delete_confirmation'))).not.toBeOnTheScreen(),
  );
  choose(other.name, 'delete');
  await tap('yes');
  await waitFor(async () => expect(await asked('getClients')).toHaveLength(lists + 2));
  expect(await asked('deleteClient')).toEqual([{ client_id: other.client_id }]);
});
