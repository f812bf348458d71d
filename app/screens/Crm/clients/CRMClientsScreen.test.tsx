import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getClients } from '@/app/api/crm';
import { strings } from '@/app/texts';
import { renderWithProviders } from '@/testing/renderWithProviders';
import { server } from '@/testing/server';
import { goBack, tap } from '@/testing/userActions';
import { CRMClientsScreen } from './CRMClientsScreen';

const openClients = async () => {
  const { opened } = await renderWithProviders(<CRMClientsScreen />, {
    as: 'broker',
    route: 'CRMClientsScreen',
  });
  const [client, otherClient] = (await getClients({}))?.clients ?? [];
  if (!client || !otherClient) throw new Error('The broker has no clients');
  await screen.findByText(client.name);
  return { opened, client, otherClient };
};
const enterPhone = (phone: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(strings('enter_client_number')), phone);
const chooseAction = (name: string, action: 'archive' | 'delete') =>
  act(() => {
    const row = screen.getByRole('button', { name: new RegExp(name) });
    fireEvent(row, 'accessibilityAction', { nativeEvent: { actionName: strings(action) } });
  });
const getRequests = async (name: string) => (await server.requests(name)).map(({ variables }) => variables);

test('finds a client by phone number, and ignores a response that arrives after the search was closed', async () => {
  const { client, otherClient } = await openClients();
  await tap('enter_client_number');
  enterPhone('0551');
  await screen.findByText(strings('no_tasks_msg'));
  expect(await getRequests('getClientByPhone')).toEqual([]);
  enterPhone(otherClient.phone.replace(/^0/, '+966 '));
  await screen.findByText(otherClient.name);
  expect(screen.queryByText(client.name)).toBeNull();

  fireEvent.press(screen.getByRole('radio', { name: strings('agent_verification_archived') }));
  const [archived] = (await getClients({ archived: true }))?.clients ?? [];
  await screen.findByText(archived?.name ?? '');
  expect(screen.getByPlaceholderText(strings('enter_client_number')).props.value).toBe('');

  const releaseResponse = await server.hold('getClientByPhone');
  enterPhone(otherClient.phone);
  await waitFor(async () => expect(await getRequests('getClientByPhone')).toHaveLength(2));
  goBack();
  await screen.findByText(client.name);
  await releaseResponse();
  expect([client, otherClient].map(({ name }) => Boolean(screen.queryByText(name)))).toEqual([true, true]);
});

test('archives and deletes a client after confirmation', async () => {
  const { client, otherClient } = await openClients();
  const listRequestCount = (await getRequests('getClients')).length;
  chooseAction(client.name, 'archive');
  await screen.findByText(strings('client_archive_confirmation'));
  const releaseResponse = await server.hold('updateClient');
  await tap('yes');
  await tap('enter_client_number');
  enterPhone(otherClient.phone);
  await releaseResponse();
  expect(await getRequests('getClients')).toHaveLength(listRequestCount + 1);
  expect(screen.getByPlaceholderText(strings('enter_client_number')).props.value).toBe(otherClient.phone);
  const { client_id, name, about, priority } = client;
  expect(await getRequests('updateClient')).toEqual([{ client_id, name, about, priority, archived: true }]);

  chooseAction(otherClient.name, 'delete');
  await tap('no');
  await waitFor(() =>
    expect(screen.queryByText(strings('client_delete_confirmation'))).not.toBeOnTheScreen(),
  );
  chooseAction(otherClient.name, 'delete');
  await tap('yes');
  await waitFor(async () => expect(await getRequests('getClients')).toHaveLength(listRequestCount + 2));
  expect(await getRequests('deleteClient')).toEqual([{ client_id: otherClient.client_id }]);
});

test('archiving a found client keeps the phone number that the user has entered meanwhile', async () => {
  const { client, otherClient } = await openClients();
  await tap('enter_client_number');
  enterPhone(client.phone);
  await waitFor(() => expect(screen.queryByText(otherClient.name)).toBeNull());
  await screen.findByText(client.name);
  chooseAction(client.name, 'archive');
  await screen.findByText(strings('client_archive_confirmation'));
  const releaseResponse = await server.hold('updateClient');
  await tap('yes');
  enterPhone(otherClient.phone);
  await screen.findByText(otherClient.name);
  const listRequestCount = (await getRequests('getClients')).length;
  await releaseResponse();
  await waitFor(async () => expect(await getRequests('getClients')).toHaveLength(listRequestCount + 1));
  expect(screen.getByPlaceholderText(strings('enter_client_number')).props.value).toBe(otherClient.phone);
});
