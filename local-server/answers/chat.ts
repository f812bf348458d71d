/*
 * Answers the chat queries and mutations on top of the conversation store, for the signed-in user
 * only. Lists run from newest to oldest and are cut by pageOf, whose offset is a time and not a
 * position, so new messages do not shift later pages. Reading one thread or deleting it goes
 * through findOwn, which checks that the user takes part.
 */
import type { Resolvers } from '@/contract/generated/server';
import type { Conversation } from '../chat/conversation';
import { conversations, conversationsOf, markRead, summarize, visibleTo, write } from '../chat/conversations';
import { refuseTalk } from '../chat/refuseTalk';
import { type Context, refuse, requireOwnListing, requireUser } from '../context';

const ROWS = 15;
const MESSAGES = 20;

/** The next page holds what is older than the last row's time, however many have come since. */
function pageOf<Item>(items: Item[], size: number, timeOf: (item: Item) => number, offset?: string | null) {
  // An empty text is no time that anything is older than.
  const rest =
    offset === undefined || offset === null ? items : items.filter((one) => timeOf(one) < Number(offset));
  // Items must arrive newest first, since the last one kept supplies the time for the next page.
  // Of 40 messages the first page holds 20 and returns the 20th's time; the second finds exactly
  // 20 left and returns null, which ends the paging. Items sharing that exact time are not
  // repeated.
  const list = rest.slice(0, size);
  const last = list.at(-1);
  return { list, offset: last && rest.length > size ? String(timeOf(last)) : null };
}

function page(context: Context, found: Conversation[], offset?: string | null) {
  const { user_id } = requireUser(context);
  const rows = found.map((one) => summarize(context.world, one, user_id));
  return { u_id: user_id, ...pageOf(rows, ROWS, ({ last_update }) => last_update ?? 0, offset) };
}

function findOwn(context: Context, msgId: string) {
  const conversation = conversations(context.world).get(msgId);
  // A conversation of other people looks the same as one that does not exist.
  return conversation?.parties.includes(requireUser(context).user_id) ? conversation : undefined;
}

export const chat: Resolvers = {
  ChatQueries: {
    msgs: (_, { offset }, context) =>
      page(context, conversationsOf(context.world, requireUser(context).user_id), offset),
    threads: (_, { msg_id, offset }, context) => {
      const { user_id } = requireUser(context);
      const conversation = findOwn(context, msg_id);
      if (!conversation) return null;
      // Only a request without an offset marks the conversation as read; loading older messages
      // does not.
      if (!offset) markRead(conversation, user_id);
      const newestFirst = visibleTo(conversation, user_id).reverse();
      return { u_id: user_id, ...pageOf(newestFirst, MESSAGES, ({ send_time }) => send_time, offset) };
    },
    listingMsgs: (_, { listing_id, offset }, context) => {
      const { user_id } = requireUser(context);
      requireOwnListing(context, listing_id);
      const about = conversationsOf(context.world, user_id).filter(({ listings }) =>
        listings.includes(listing_id),
      );
      return page(context, about, offset);
    },
  },
  ChatMutations: {
    send: (_, { p_id, content, payload, img }, context) => {
      const { user_id } = requireUser(context);
      const reason = refuseTalk(context.world, user_id, p_id);
      if (reason) throw refuse(context, reason.ar, reason.en);
      return write(context.world, user_id, p_id, { content, payload, img });
    },
    delete: (_, { msg_id }, context) => {
      const conversation = findOwn(context, msg_id);
      if (!conversation) throw refuse(context, 'المحادثة غير موجودة', 'Conversation not found');
      // Deleting is a mark for this user alone: the time of the last message is noted under their
      // id, and the messages stay for the other party. An empty conversation notes 0.
      conversation.deleted[requireUser(context).user_id] = conversation.messages.at(-1)?.send_time ?? 0;
      return true;
    },
  },
};
