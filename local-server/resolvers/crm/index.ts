/*
 * Serves each user's private client book: clients, their tasks and the updates on those tasks.
 * Each query and mutation first gets the signed-in user's own book, so an id from another user's
 * book is simply not found. Records are edited in place, and lists are filtered first and paged
 * afterwards. Calls about a listing also add clients, through `addCallerAsClient`, without the
 * advertiser taking part.
 */
import type { Resolvers } from '@/contract/generated/server';
import { type Context, localizedError, requireUser } from '../../context';
import { findCategory } from '../../market/categories';
import type { Person, StoredListing } from '../../records';
import { parseMobileNumber, type World } from '../../world';
import { addClient, addTaskUpdate, type ClientBook, toReminderSeconds } from './book';
import { createUserClientBook } from './samples';

const createBooks = () => new Map<number, ClientBook>();

/**
 * The book is created on first access and stored, so that later changes land in the same object.
 */
function getClientBook(world: World, userId: number) {
  const books = world.getOrCreate(createBooks);
  const book = books.get(userId) ?? createUserClientBook(world, userId);
  books.set(userId, book);
  return book;
}
const getOwnClientBook = (context: Context) => getClientBook(context.world, requireUser(context).user_id);

/**
 * Ends the mutation with an error before anything is changed when no record matches.
 */
function requireRecord<Item>(context: Context, items: Item[], matches: (item: Item) => boolean) {
  const record = items.find(matches);
  if (!record) throw localizedError(context, 'السجل غير موجود', 'Record not found');
  return record;
}

/**
 * Both sides are parsed, so the same number written in different ways still matches. An unreadable
 * number finds nobody, where comparing directly could match a client whose number is unreadable
 * too.
 */
const findByPhone = ({ clients }: ClientBook, phone: string | number) => {
  const number = parseMobileNumber(phone);
  return number ? clients.find((client) => parseMobileNumber(client.phone) === number) : undefined;
};

/** Adds a person who called about a listing to the advertiser's clients. */
export function addCallerAsClient(
  world: World,
  { phone, name }: Person,
  { id, category, user_id }: StoredListing,
) {
  const book = getClientBook(world, user_id);
  // A person already in the book isn't added again, even when calling about another listing.
  if (findByPhone(book, phone)) return;
  const task = { title: '', source: 'tarvik', listing_id: id, listing_category: category };
  // People's numbers are stored without the leading zero, while clients' numbers have it.
  addClient(book, { client: { phone: `0${phone}`, name }, task });
}

const PAGE_SIZE = 50;
const paginate = <Item>(items: Item[], offset?: number | null) =>
  items.slice(offset ?? 0, (offset ?? 0) + PAGE_SIZE);

// `categoryOrGroup` is a category id or a group: -1 is all for rent, -2 all for sale.
function matchesCategory(category: number | null | undefined, categoryOrGroup: number) {
  // A positive value must match exactly. For a group, -1 wants `is_rent` to be true and -2 wants
  // it false. A category that isn't found belongs to neither group, so it doesn't pass as for
  // sale.
  if (categoryOrGroup > 0) return category === categoryOrGroup;
  const definition = findCategory(category ?? 0);
  return definition !== undefined && definition.is_rent === (categoryOrGroup === -1);
}

export const crm: Resolvers = {
  CRMQueries: {
    getClient: (_, { client_id }, context) =>
      getOwnClientBook(context).clients.find((client) => client.client_id === client_id) ?? null,
    getClients: (_, { offset, source, priority, listing_category, archived }, context) => {
      // An empty filter lets everything through, except `archived`: leaving it out shows only
      // clients who aren't archived.
      const clients = getOwnClientBook(context).clients.filter(
        (client) =>
          client.archived === Boolean(archived) &&
          (!source || client.source === source) &&
          (!priority || client.priority === priority) &&
          (!listing_category || matchesCategory(client.listing_category, listing_category)),
      );
      // The total counts all matches, not just this page, so the client knows whether more remain.
      return { clients: paginate(clients, offset), total: clients.length };
    },
    getClientByPhone: (_, { phone }, context) => findByPhone(getOwnClientBook(context), phone) ?? null,
    getTasks: (_, { offset, status, priority, remind_time }, context) => {
      // Without `gte` the lower limit is 0, which also lets through tasks without a reminder,
      // since these are stored as 0. Both limits may come in milliseconds and are converted like
      // the stored times.
      const { gte, lte } = remind_time ?? {};
      const tasks = getOwnClientBook(context).tasks.filter(
        (task) =>
          (!status || task.status === status) &&
          (!priority || task.priority === priority) &&
          Number(task.remind_time) >= toReminderSeconds(gte) &&
          (!lte || Number(task.remind_time) <= toReminderSeconds(lte)),
      );
      return { tasks: paginate(tasks, offset), total: tasks.length };
    },
    getTaskUpdates: (_, { task_id, offset }, context) => {
      const updates = getOwnClientBook(context).updates.filter((update) => update.task_id === task_id);
      return { updates: paginate(updates, offset), total: updates.length };
    },
  },
  CRMMutations: {
    createClientTask: (_, input, context) => {
      const book = getOwnClientBook(context);
      // Checked before adding, so a bad number leaves no record and uses up no id.
      if (!parseMobileNumber(input.client.phone)) {
        throw localizedError(context, 'رقم الجوال غير صحيح', 'Enter a valid mobile number');
      }
      return addClient(book, input);
    },
    addTaskUpdate: (_, update, context) => {
      const book = getOwnClientBook(context);
      // `addTaskUpdate` accepts any task id, so the task must be looked up here first.
      requireRecord(context, book.tasks, ({ task_id }) => task_id === update.task_id);
      addTaskUpdate(book, update);
      return true;
    },
    changeTaskUpdate: (_, { update_id, remind_time, img }, context) => {
      const update = requireRecord(
        context,
        getOwnClientBook(context).updates,
        (update) => update.update_id === update_id,
      );
      // Leaving a field out keeps its old value, while a null reminder time clears the reminder to
      // 0.
      if (remind_time !== undefined) update.remind_time = toReminderSeconds(remind_time);
      if (img !== undefined) update.img = img;
      return true;
    },
    updateTask: (_, { remind_time, ...changes }, context) => {
      const task = requireRecord(
        context,
        getOwnClientBook(context).tasks,
        (task) => task.task_id === changes.task_id,
      );
      // The reminder time is taken out of `changes` because it needs converting. When it is
      // undefined the last argument is false, which `Object.assign` ignores, so the old time
      // stays.
      Object.assign(
        task,
        changes,
        remind_time !== undefined && { remind_time: toReminderSeconds(remind_time) },
      );
      return true;
    },
    updateClient: (_, changes, context) => {
      const { clients } = getOwnClientBook(context);
      // Fields that weren't sent keep their values. The id in `changes` is the one just matched,
      // so it stays the same.
      Object.assign(
        requireRecord(context, clients, (client) => client.client_id === changes.client_id),
        changes,
      );
      return true;
    },
    deleteClient: (_, { client_id }, context) => {
      const book = getOwnClientBook(context);
      const isOther = (record: { client_id: number }) => record.client_id !== client_id;
      // The same test finds the client and filters the lists, so an unknown id raises an error and
      // removes nothing.
      requireRecord(context, book.clients, (client) => !isOther(client));
      // The filtered lists must be assigned to the book itself, as it is the stored object. Tasks
      // and updates go too, so none is left pointing to a missing client.
      book.clients = book.clients.filter(isOther);
      book.tasks = book.tasks.filter(isOther);
      book.updates = book.updates.filter(isOther);
      return true;
    },
  },
};
