/*
 * Holds the data model of a client book and the functions that add to it. New records go to the
 * front of their list, which keeps the newest first as long as they are added in order of time.
 */
import type {
  CrmClient,
  CrmInputClient,
  CrmInputTask,
  CrmTask,
  CrmUpdate,
} from '@/contract/generated/server';
import { nowInSeconds } from '../../world';

/** A user's clients, tasks and updates, newest first. Ids are unique only per user. */
export interface ClientBook {
  lastId: number;
  clients: CrmClient[];
  tasks: CrmTask[];
  updates: CrmUpdate[];
}

/**
 * The first client gets id 701.
 */
export const createClientBook = (): ClientBook => ({ lastId: 700, clients: [], tasks: [], updates: [] });

/**
 * Tells the units apart: as seconds this is thousands of years ahead, as milliseconds it is 1973,
 * so present-day times fall clearly on one side.
 */
const MIN_MILLISECONDS = 1e11;

/** Converts a reminder time to seconds. Forms send milliseconds, but unchanged tasks send seconds. */
export const toReminderSeconds = (time?: number | null) =>
  Math.floor(Number(time ?? 0) / (Number(time) > MIN_MILLISECONDS ? 1000 : 1));

interface NewClient {
  client: CrmInputClient;
  task?: CrmInputTask | null;
}

export function addClient(book: ClientBook, { client, task }: NewClient, time = nowInSeconds()) {
  book.lastId += 1;
  const client_id = book.lastId;
  const shared = {
    client_id,
    create_time: time,
    listing_category: task?.listing_category ?? null,
    priority: task?.priority ?? 'normal',
    source: task?.source ?? 'other',
  };
  // Derived from the client's id, so client 701 has task 100701. The gap keeps the two kinds of id
  // apart.
  const task_id = task ? client_id + 100000 : null;
  // Later spreads win: the client's own fields replace the shared ones, and the last three are set
  // whatever the input holds.
  book.clients.unshift({ ...shared, ...client, about: client.about ?? '', task_id, archived: false });
  if (task && task_id) {
    book.tasks.unshift({
      ...shared,
      task_id,
      title: task.title,
      listing_id: task.listing_id ?? 0,
      remind_time: toReminderSeconds(task.remind_time),
      status: 'active',
    });
  }
  return { client_id, task_id };
}

interface NewUpdate {
  task_id: number;
  title: string;
  remind_time?: number | null;
  img?: string | null;
}

export function addTaskUpdate(
  book: ClientBook,
  { task_id, title, remind_time, img }: NewUpdate,
  time = nowInSeconds(),
) {
  book.lastId += 1;
  book.updates.unshift({
    task_id,
    client_id: book.tasks.find((task) => task.task_id === task_id)?.client_id ?? 0,
    update_id: book.lastId,
    create_time: time,
    remind_time: toReminderSeconds(remind_time),
    img: img ?? '',
    title,
  });
}
