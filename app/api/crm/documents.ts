import type { Document } from '@/contract/document';
import { CRMUpdateFragment, clientFragment, taskFragment } from '../fragments/documents';

export const GET_CLIENT = /* GraphQL */ `
query getClient($client_id: Int!) {
  CRM { getClient(client_id: $client_id) { ...Client } }
}
${clientFragment}` as Document<'GET_CLIENT'>;

export const GET_CLIENTS = /* GraphQL */ `
query getClients(
  $offset: Int, $source: String, $priority: CRMPriorities, $listing_category: Int, $archived: Boolean
) {
  CRM {
    getClients(
      offset: $offset, source: $source, priority: $priority, listing_category: $listing_category
      archived: $archived
    ) { clients { ...Client } total }
  }
}
${clientFragment}` as Document<'GET_CLIENTS'>;

export const GET_CLIENTS_BY_PHONE = /* GraphQL */ `
query getClientByPhone($phone: String!) {
  CRM { getClientByPhone(phone: $phone) { ...Client } }
}
${clientFragment}` as Document<'GET_CLIENTS_BY_PHONE'>;

export const GET_TASKS = /* GraphQL */ `
query getTasks(
  $offset: Int, $status: CRMStatuses, $priority: CRMPriorities, $remind_time: RemindTimeQry
) {
  CRM {
    getTasks(offset: $offset, status: $status, priority: $priority, remind_time: $remind_time) {
      tasks { ...Task } total
    }
  }
}
${taskFragment}` as Document<'GET_TASKS'>;

export const GET_TASK_UPDATES = /* GraphQL */ `
query getTaskUpdates($task_id: Int!, $offset: Int) {
  CRM { getTaskUpdates(task_id: $task_id, offset: $offset) { updates { ...Update } total } }
}
${CRMUpdateFragment}` as Document<'GET_TASK_UPDATES'>;

export const CREATE_CLIENT = /* GraphQL */ `
mutation createClientTask($client: CRMInputClient!) {
  CRM { createClientTask(client: $client) { client_id } }
}` as Document<'CREATE_CLIENT'>;

export const CREATE_CLIENT_TASK = /* GraphQL */ `
mutation createClientTask($client: CRMInputClient!, $task: CRMInputTask) {
  CRM { createClientTask(client: $client, task: $task) { task_id client_id } }
}` as Document<'CREATE_CLIENT_TASK'>;

export const ADD_TASK_UPDATE = /* GraphQL */ `
mutation addTaskUpdate($task_id: Int!, $title: String!, $remind_time: Float, $img: String) {
  CRM { addTaskUpdate(task_id: $task_id, title: $title, remind_time: $remind_time, img: $img) }
}` as Document<'ADD_TASK_UPDATE'>;

export const CHANGE_TASK_UPDATE = /* GraphQL */ `
mutation changeTaskUpdate($update_id: Int!, $remind_time: Float, $img: String) {
  CRM { changeTaskUpdate(update_id: $update_id, remind_time: $remind_time, img: $img) }
}` as Document<'CHANGE_TASK_UPDATE'>;

export const UPDATE_TASK = /* GraphQL */ `
mutation updateTask(
  $task_id: Int!, $title: String!, $listing_id: Int, $listing_category: Int
  $priority: CRMPriorities, $status: CRMStatuses, $remind_time: Float
) {
  CRM {
    updateTask(
      task_id: $task_id, title: $title, listing_id: $listing_id, listing_category: $listing_category
      priority: $priority, status: $status, remind_time: $remind_time
    )
  }
}` as Document<'UPDATE_TASK'>;

export const UPDATE_CLIENT = /* GraphQL */ `
mutation updateClient(
  $client_id: Int!, $name: String, $about: String, $priority: CRMPriorities, $archived: Boolean
) {
  CRM {
    updateClient(
      client_id: $client_id, name: $name, about: $about, priority: $priority, archived: $archived
    )
  }
}` as Document<'UPDATE_CLIENT'>;

export const DELETE_CLIENT = /* GraphQL */ `
mutation deleteClient($client_id: Int!) {
  CRM { deleteClient(client_id: $client_id) }
}` as Document<'DELETE_CLIENT'>;
