/*
 * Defines one user's book of clients, tasks and updates, and the two ways to add to it. New
 * records go to the front, so the lists stay latest first as long as callers add in order of time.
 * All times in a book are seconds.
 */
import type {
  CrmClient,
  CrmInputClient,
  CrmInputTask,
  CrmTask,
  CrmUpdate,
} from '@/contract/generated/server';
import { seconds } from '../../world';

/** What one user keeps, the latest first. Its ids are the user's own. */
export interface Book {
  lastId: number;
  clients: CrmClient[];
  tasks: CrmTask[];
  updates: CrmUpdate[];
}

export const createBook = (): Book => ({ lastId: 700, clients: [], tasks: [], updates: [] });

/**
 * Larger values are taken as milliseconds: 1700000000000 becomes 1700000000, while 1700000000 is
 * kept. A missing time becomes 0, which means no reminder.
 */
const MILLISECONDS = 1e11;

/** Forms give milliseconds; a task that is sent back holds the seconds that it was answered with. */
export const readReminder = (time?: number | null) =>
  Math.floor(Number(time ?? 0) / (Number(time) > MILLISECONDS ? 1000 : 1));

interface NewClient {
  client: CrmInputClient;
  task?: CrmInputTask | null;
}

export function addClient(book: Book, { client, task }: NewClient, time = seconds()) {
  // Clients and updates draw from one counter, so their ids never coincide within a book. A task's
  // id follows from its client's: client 701 gets task 100701.
  book.lastId += 1;
  const client_id = book.lastId;
  const shared = {
    client_id,
    create_time: time,
    listing_category: task?.listing_category ?? null,
    priority: task?.priority ?? 'normal',
    source: task?.source ?? 'other',
  };
  const task_id = task ? client_id + 100000 : null;
  // The client's own fields are spread after the shared ones and would win over them.
  book.clients.unshift({ ...shared, ...client, about: client.about ?? '', task_id, archived: false });
  if (task && task_id) {
    book.tasks.unshift({
      ...shared,
      task_id,
      title: task.title,
      listing_id: task.listing_id ?? 0,
      remind_time: readReminder(task.remind_time),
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

export function addUpdate(book: Book, { task_id, title, remind_time, img }: NewUpdate, time = seconds()) {
  book.lastId += 1;
  // An update for an unknown task is still stored, with client 0; callers that need the task must
  // check first.
  book.updates.unshift({
    task_id,
    client_id: book.tasks.find((task) => task.task_id === task_id)?.client_id ?? 0,
    update_id: book.lastId,
    create_time: time,
    remind_time: readReminder(remind_time),
    img: img ?? '',
    title,
  });
}
