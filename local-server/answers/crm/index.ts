/*
 * Answers the queries and mutations of a small client register in which each user has a separate
 * book. Every resolver gets the book through ownBook, so ids are only looked up among the user's
 * own records, and changes are made to the stored objects in place. Callers of a listing enter its
 * advertiser's book through addCaller, without the advertiser being signed in. Times from requests
 * pass through readReminder before they are stored or compared.
 */
import type { Resolvers } from '@/contract/generated/server';
import { type Context, refuse, requireUser } from '../../context';
import { findCategory } from '../../market/categories';
import type { Person, StoredListing } from '../../records';
import { readPhone, type World } from '../../world';
import { addClient, addUpdate, type Book, readReminder } from './book';
import { writeBook } from './samples';

const createBooks = () => new Map<number, Book>();

function bookOf(world: World, userId: number) {
  const books = world.keep(createBooks);
  // The book is written on first use and then kept, so later calls return the same object with its
  // changes.
  const book = books.get(userId) ?? writeBook(world, userId);
  books.set(userId, book);
  return book;
}
const ownBook = (context: Context) => bookOf(context.world, requireUser(context).user_id);

function requireOne<Item>(context: Context, items: Item[], isMeant: (item: Item) => boolean) {
  const found = items.find(isMeant);
  // Changes to a record that is not in the user's book are refused, where the plain queries answer
  // null or an empty list.
  if (!found) throw refuse(context, 'السجل غير موجود', 'Record not found');
  return found;
}

const findByPhone = ({ clients }: Book, phone: string | number) => {
  // Both numbers are brought to one form before comparing. An unreadable number stops here;
  // otherwise it would match any client whose phone is unreadable too.
  const number = readPhone(phone);
  return number ? clients.find((client) => readPhone(client.phone) === number) : undefined;
};

/** Whoever has called about a listing is a client of the one who advertises it. */
export function addCaller(world: World, { phone, name }: Person, { id, category, user_id }: StoredListing) {
  const book = bookOf(world, user_id);
  // Somebody already in the book is not added again, not even when calling about another listing.
  if (findByPhone(book, phone)) return;
  const task = { title: '', source: 'tarvik', listing_id: id, listing_category: category };
  // People are stored without the leading 0 that a client's phone is written with.
  addClient(book, { client: { phone: `0${phone}`, name }, task });
}

const PAGE = 50;
/**
 * The offset counts records and not pages: 50 asks for the second page.
 */
const page = <Item>(items: Item[], offset?: number | null) => items.slice(offset ?? 0, (offset ?? 0) + PAGE);

// -1 stands for everything that is rented out, -2 for everything that is sold.
function isOfCategory(category: number | null | undefined, wanted: number) {
  // Positive numbers are real categories and must match exactly.
  if (wanted > 0) return category === wanted;
  const found = findCategory(category ?? 0);
  // For -1 the category must be for rent, for any other value it must not be. A missing or unknown
  // category belongs to neither.
  return found !== undefined && found.is_rent === (wanted === -1);
}

export const crm: Resolvers = {
  CRMQueries: {
    getClient: (_, { client_id }, context) =>
      ownBook(context).clients.find((client) => client.client_id === client_id) ?? null,
    getClients: (_, { offset, source, priority, listing_category, archived }, context) => {
      // A filter that is left out lets everything pass, except archived: without it only clients
      // that are not archived are found.
      const clients = ownBook(context).clients.filter(
        (client) =>
          client.archived === Boolean(archived) &&
          (!source || client.source === source) &&
          (!priority || client.priority === priority) &&
          (!listing_category || isOfCategory(client.listing_category, listing_category)),
      );
      // The total counts all matches and not just this page.
      return { clients: page(clients, offset), total: clients.length };
    },
    getClientByPhone: (_, { phone }, context) => findByPhone(ownBook(context), phone) ?? null,
    getTasks: (_, { offset, status, priority, remind_time }, context) => {
      const { gte, lte } = remind_time ?? {};
      // Without a lower bound readReminder gives 0 and every task passes. The upper bound needs
      // its own check, as a 0 there would leave only tasks without a reminder.
      const tasks = ownBook(context).tasks.filter(
        (task) =>
          (!status || task.status === status) &&
          (!priority || task.priority === priority) &&
          Number(task.remind_time) >= readReminder(gte) &&
          (!lte || Number(task.remind_time) <= readReminder(lte)),
      );
      return { tasks: page(tasks, offset), total: tasks.length };
    },
    getTaskUpdates: (_, { task_id, offset }, context) => {
      const updates = ownBook(context).updates.filter((update) => update.task_id === task_id);
      return { updates: page(updates, offset), total: updates.length };
    },
  },
  CRMMutations: {
    createClientTask: (_, added, context) => {
      const book = ownBook(context);
      // The phone is checked before anything is added, so a refusal leaves the book unchanged.
      if (!readPhone(added.client.phone)) {
        throw refuse(context, 'رقم الجوال غير صحيح', 'Enter a valid mobile number');
      }
      return addClient(book, added);
    },
    addTaskUpdate: (_, update, context) => {
      const book = ownBook(context);
      requireOne(context, book.tasks, ({ task_id }) => task_id === update.task_id);
      addUpdate(book, update);
      return true;
    },
    changeTaskUpdate: (_, { update_id, remind_time, img }, context) => {
      const update = requireOne(context, ownBook(context).updates, (one) => one.update_id === update_id);
      // Undefined leaves the reminder as it is, while null clears it to 0.
      if (remind_time !== undefined) update.remind_time = readReminder(remind_time);
      if (img !== undefined) update.img = img;
      return true;
    },
    updateTask: (_, { remind_time, ...changes }, context) => {
      const task = requireOne(context, ownBook(context).tasks, (one) => one.task_id === changes.task_id);
      // The reminder is taken out of the changes so that raw milliseconds never reach the task.
      // When it was not sent, the last argument is false, which Object.assign ignores.
      Object.assign(task, changes, remind_time !== undefined && { remind_time: readReminder(remind_time) });
      return true;
    },
    updateClient: (_, changes, context) => {
      const { clients } = ownBook(context);
      Object.assign(
        requireOne(context, clients, (client) => client.client_id === changes.client_id),
        changes,
      );
      return true;
    },
    deleteClient: (_, { client_id }, context) => {
      const book = ownBook(context);
      const isOther = (one: { client_id: number }) => one.client_id !== client_id;
      // An unknown client is refused before any list is touched.
      requireOne(context, book.clients, (client) => !isOther(client));
      book.clients = book.clients.filter(isOther);
      // Tasks and updates carry the client's id, so they go with the client and none is left
      // pointing to nobody.
      book.tasks = book.tasks.filter(isOther);
      book.updates = book.updates.filter(isOther);
      return true;
    },
  },
};
