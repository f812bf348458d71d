import { appConfig } from '@/app/core/config';
import { type AppStore, setAppStore } from '@/app/core/store';
import { strings } from '@/app/texts';
import { server } from '@/testing/server';
import {
  changeTaskUpdate,
  createClientTask,
  createTaskUpdate,
  getClientByPhone,
  getClients,
  getTasks,
  getTaskUpdates,
  updateTask,
} from '.';

const reminder = Date.UTC(2031, 0, 10, 21, 30);
const getSentVariables = async (name: string) =>
  (await server.requests(name)).map(({ variables }) => variables);

beforeAll(() => {
  setAppStore({ getState: () => ({ auth: {} }) } as AppStore);
  jest.spyOn(console, 'info').mockImplementation();
  appConfig.tokens.auth.current = server.world.signIn(server.person('owner').user_id);
});

test('finds a client by any form of the phone number, but only for the user who added them', async () => {
  const client = { phone: '0512345678', name: 'Huda', about: '' };
  const created = await createClientTask({ client, task: { title: 'Call', listing_category: 1 } });
  expect(created).toEqual({ client_id: expect.any(Number), task_id: expect.any(Number) });
  for (const phone of ['512345678', '+966512345678', '00966512345678']) {
    expect(await getClientByPhone(phone)).toMatchObject({ ...client, task_id: created?.task_id });
  }
  expect(await getClientByPhone('0512345679')).toBeNull();
  expect(await getClients({ listing_category: -2 })).toEqual({ clients: [], total: 0 });

  expect(await createClientTask({ client })).toEqual({ client_id: expect.any(Number) });
  appConfig.tokens.auth.current = server.world.signIn(server.person('seeker').user_id);
  expect(await getClientByPhone('0512345678')).toBeNull();
  appConfig.tokens.auth.current = server.world.signIn(server.person('owner').user_id);
});

test("a retry doesn't add a client twice if only the response was lost", async () => {
  const add = (name: string) => createClientTask({ client: { phone: '0512345671', name } });
  const before = (await getSentVariables('createClientTask')).length;
  await server.fail({ match: 'createClientTask', isLost: true, once: true });
  await expect(add('Nora')).rejects.toThrow();
  expect(await add('Nora')).toMatchObject({ client_id: (await getClientByPhone('0512345671'))?.client_id });
  expect(await getSentVariables('createClientTask')).toHaveLength(before + 1);

  await server.fail({ match: 'createClientTask', status: 502, once: true });
  await expect(add('Reem')).rejects.toThrow();
  await add('Reem');
  expect(await getSentVariables('createClientTask')).toHaveLength(before + 3);

  // If the first client was created but the user has changed the name since, the user sees a message and
  // decides.
  await server.fail({ match: 'createClientTask', isLost: true, once: true });
  await expect(add('Nura')).rejects.toThrow();
  await expect(add('Noura')).rejects.toThrow(strings('earlier_one_arrived'));
  expect(await getSentVariables('createClientTask')).toHaveLength(before + 4);
  await add('Noura');
  expect(await getSentVariables('createClientTask')).toHaveLength(before + 5);
});

test("a retry doesn't add a task update twice, even with a new token of the same user", async () => {
  const { task_id } = (await createClientTask({
    client: { phone: '0512345672', name: 'Omar' },
    task: { title: 'Call' },
  })) as { task_id: number };
  const add = () => createTaskUpdate({ task_id, title: 'No answer' });
  await server.fail({ match: 'addTaskUpdate', isLost: true, once: true });
  await expect(add()).rejects.toThrow();
  appConfig.tokens.auth.current = server.world.signIn(server.person('owner').user_id);
  // The first update isn't in the list yet, and the server rejects the second attempt.
  const body = '{"data":{"CRM":{"getTaskUpdates":null}}}';
  await server.fail({ match: 'getTaskUpdates', body, once: true });
  await server.fail({ match: 'addTaskUpdate', status: 429, once: true });
  await expect(add()).rejects.toThrow();
  await add();
  expect(await getTaskUpdates({ task_id })).toMatchObject({ total: 1 });
  await add();
  expect(await getTaskUpdates({ task_id })).toMatchObject({ total: 2 });
});

test('sends reminder times in milliseconds, and in seconds when saving a whole task', async () => {
  await createClientTask({
    client: { phone: '0512345670', name: 'Ali' },
    task: { title: 'Visit', remind_time: reminder },
  });
  const getFirstTask = async () => (await getTasks({ offset: 0 }))?.tasks?.[0];
  const task = await getFirstTask();
  if (!task) throw new Error('The new task is missing');
  expect(task.remind_time).toBe(reminder / 1000);
  expect(await updateTask({ ...task, status: 'done' })).toBe(true);
  expect(await getFirstTask()).toEqual({ ...task, status: 'done' });

  const { task_id } = task;
  await createTaskUpdate({ task_id, title: 'Seen', remind_time: reminder, img: null });
  const update = async () => (await getTaskUpdates({ task_id }))?.updates?.[0];
  const update_id = (await update())?.update_id ?? 0;
  await changeTaskUpdate({ update_id, remind_time: undefined, img: 'a.jpg' });
  expect(await update()).toMatchObject({ title: 'Seen', remind_time: reminder / 1000, img: 'a.jpg' });
  await changeTaskUpdate({ update_id, remind_time: 0, img: '' });
  expect(await update()).toMatchObject({ remind_time: 0, img: '' });
  expect((await getSentVariables('addTaskUpdate')).at(-1)).toEqual({
    task_id,
    title: 'Seen',
    remind_time: reminder,
  });
});
