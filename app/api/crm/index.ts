import { asList } from '@/app/core/helpers';
import { cleanObj } from '@/app/domain';
import type { Variables } from '@/contract/document';
import type { CrmClient } from '@/contract/generated';
import { createOnce } from '../createOnce';
import { runMutation, runQuery } from '../graphql';
import {
  ADD_TASK_UPDATE,
  CHANGE_TASK_UPDATE,
  CREATE_CLIENT,
  CREATE_CLIENT_TASK,
  DELETE_CLIENT,
  GET_CLIENT,
  GET_CLIENTS,
  GET_CLIENTS_BY_PHONE,
  GET_TASK_UPDATES,
  GET_TASKS,
  UPDATE_CLIENT,
  UPDATE_TASK,
} from './documents';

export type {
  CrmClient as CRMClient,
  CrmPriorities as CRMPriorities,
  CrmStatuses as CRMStatuses,
  CrmTask as CRMTask,
  CrmUpdate as CRMUpdate,
} from '@/contract/generated';

export const getClient = (client_id: number) =>
  runQuery('auth', GET_CLIENT, ({ CRM }): CrmClient | null => CRM.getClient, { client_id });

export const getClients = (variables: Variables<'GET_CLIENTS'>) =>
  runQuery('auth', GET_CLIENTS, ({ CRM }) => CRM.getClients, variables);

export const getClientByPhone = (phone: string) =>
  runQuery('auth', GET_CLIENTS_BY_PHONE, ({ CRM }): CrmClient | null => CRM.getClientByPhone, { phone });

export const getTasks = (variables: Variables<'GET_TASKS'>) =>
  runQuery('auth', GET_TASKS, ({ CRM }) => CRM.getTasks, variables);

export const getTaskUpdates = (variables: Variables<'GET_TASK_UPDATES'>) =>
  runQuery('auth', GET_TASK_UPDATES, ({ CRM }) => CRM.getTaskUpdates, variables);

/** A client, and with a task the first step to take. Reminders are in milliseconds here and below. */
export function createClientTask(added: Variables<'CREATE_CLIENT_TASK'>) {
  const { client, task } = added;
  return createOnce<typeof added, { client_id: number; task_id?: number | null }>(
    'createClientTask',
    added,
    async ({ client: sent }, isSince) => {
      const known = await getClientByPhone(sent.phone);
      return known && known.name === sent.name && isSince(known) ? known : undefined;
    },
    () =>
      task
        ? runMutation('auth', CREATE_CLIENT_TASK, ({ CRM }) => CRM.createClientTask, { client, task })
        : runMutation('auth', CREATE_CLIENT, ({ CRM }) => CRM.createClientTask, { client }),
  );
}

export function createTaskUpdate(update: Variables<'ADD_TASK_UPDATE'>) {
  cleanObj(update);
  const { task_id } = update;
  return createOnce(
    ['createTaskUpdate', task_id],
    update,
    async ({ title }, isSince) =>
      asList((await getTaskUpdates({ task_id, offset: 0 }))?.updates).some(
        (known) => known.title === title && isSince(known),
      ) || undefined,
    () => runMutation('auth', ADD_TASK_UPDATE, ({ CRM }) => CRM.addTaskUpdate !== false, update),
  );
}

/** What is absent stays; an empty `img` takes the picture away. */
export function changeTaskUpdate(update: Variables<'CHANGE_TASK_UPDATE'>) {
  cleanObj(update);
  return runMutation('auth', CHANGE_TASK_UPDATE, ({ CRM }) => CRM.changeTaskUpdate !== false, update);
}

/** Takes a whole task, its reminder in seconds as the server gave it. */
export const updateTask = (task: Variables<'UPDATE_TASK'>) =>
  runMutation('auth', UPDATE_TASK, ({ CRM }) => CRM.updateTask, task);

export const updateClient = (client: Variables<'UPDATE_CLIENT'>) =>
  runMutation('auth', UPDATE_CLIENT, ({ CRM }) => CRM.updateClient !== false, client);

export const deleteClient = (client_id: number) =>
  runMutation('auth', DELETE_CLIENT, ({ CRM }) => CRM.deleteClient !== false, { client_id });
