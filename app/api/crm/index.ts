import { asList } from '@/app/core/helpers';
import { cleanObj } from '@/app/domain';
import type { Variables } from '@/contract/document';
import type { CrmClient } from '@/contract/generated';
import { createWithoutDuplicates } from '../createWithoutDuplicates';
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

/** Creates a client, optionally with a first task. Reminder times are sent in milliseconds. */
export function createClientTask(input: Variables<'CREATE_CLIENT_TASK'>) {
  const { client, task } = input;
  return createWithoutDuplicates<typeof input, { client_id: number; task_id?: number | null }>(
    'createClientTask',
    input,
    async ({ client: sentClient }, isSince) => {
      const existing = await getClientByPhone(sentClient.phone);
      return existing && existing.name === sentClient.name && isSince(existing) ? existing : undefined;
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
  return createWithoutDuplicates(
    ['createTaskUpdate', task_id],
    update,
    async ({ title }, isSince) =>
      asList((await getTaskUpdates({ task_id, offset: 0 }))?.updates).some(
        (existing) => existing.title === title && isSince(existing),
      ) || undefined,
    () => runMutation('auth', ADD_TASK_UPDATE, ({ CRM }) => CRM.addTaskUpdate !== false, update),
  );
}

/**
 * Edits an entry in the history of a task. Missing fields keep their value. An empty `img` removes the
 * picture.
 */
export function changeTaskUpdate(update: Variables<'CHANGE_TASK_UPDATE'>) {
  cleanObj(update);
  return runMutation('auth', CHANGE_TASK_UPDATE, ({ CRM }) => CRM.changeTaskUpdate !== false, update);
}

/** Saves a task. Expects the complete task, with the reminder time in seconds as received from the server. */
export const updateTask = (task: Variables<'UPDATE_TASK'>) =>
  runMutation('auth', UPDATE_TASK, ({ CRM }) => CRM.updateTask, task);

export const updateClient = (client: Variables<'UPDATE_CLIENT'>) =>
  runMutation('auth', UPDATE_CLIENT, ({ CRM }) => CRM.updateClient !== false, client);

export const deleteClient = (client_id: number) =>
  runMutation('auth', DELETE_CLIENT, ({ CRM }) => CRM.deleteClient !== false, { client_id });
