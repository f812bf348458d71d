/*
 * Answers the chat queries and mutations from the conversations kept in the world object. Lists of
 * conversations and of messages go through the same time-based pager, which returns the offset for
 * the next request. Reading or deleting a single conversation first checks that the user is one of
 * its parties. Sending instead checks whether messaging that person is blocked, then hands the
 * content to `write`.
 */
import type { Resolvers } from '@/contract/generated/server';
import { getMessagingError } from '../chat/blocking';
import type { Conversation } from '../chat/conversation';
import {
  getConversations,
  getUserConversations,
  getVisibleMessages,
  markConversationRead,
  summarizeConversation,
  write,
} from '../chat/conversations';
import { type Context, localizedError, requireOwnListing, requireUser } from '../context';

const CONVERSATIONS_PER_PAGE = 15;
const MESSAGES_PER_PAGE = 20;

/** Paginates by time: `offset` is the time of the last row shown, so that new items don't shift the pages. */
function paginateByTime<Item>(
  items: Item[],
  size: number,
  getTime: (item: Item) => number,
  offset?: string | null,
) {
  // An empty offset counts as time 0. No item is older, so the list is empty.
  const remaining =
    offset === undefined || offset === null ? items : items.filter((item) => getTime(item) < Number(offset));
  // Takes rows from the front without sorting, so callers must pass the items newest first.
  const list = remaining.slice(0, size);
  const last = list.at(-1);
  // With 21 items and a size of 20, the offset is the time of the 20th. With exactly 20 it is
  // null, which tells the client that this was the last page.
  return { list, offset: last && remaining.length > size ? String(getTime(last)) : null };
}

function createConversationPage(context: Context, conversations: Conversation[], offset?: string | null) {
  const { user_id } = requireUser(context);
  const rows = conversations.map((conversation) =>
    summarizeConversation(context.world, conversation, user_id),
  );
  return {
    u_id: user_id,
    ...paginateByTime(rows, CONVERSATIONS_PER_PAGE, ({ last_update }) => last_update ?? 0, offset),
  };
}

/**
 * Gives undefined both for an unknown id and for a conversation between other people, so callers
 * answer the two cases alike.
 */
function findOwnConversation(context: Context, msgId: string) {
  const conversation = getConversations(context.world).get(msgId);
  return conversation?.parties.includes(requireUser(context).user_id) ? conversation : undefined;
}

export const chat: Resolvers = {
  ChatQueries: {
    msgs: (_, { offset }, context) =>
      createConversationPage(
        context,
        getUserConversations(context.world, requireUser(context).user_id),
        offset,
      ),
    threads: (_, { msg_id, offset }, context) => {
      const { user_id } = requireUser(context);
      const conversation = findOwnConversation(context, msg_id);
      if (!conversation) return null;
      // Only a request without an offset, the newest page, marks the conversation as read.
      // Scrolling back to older pages doesn't.
      if (!offset) markConversationRead(conversation, user_id);
      const newestFirst = getVisibleMessages(conversation, user_id).reverse();
      return {
        u_id: user_id,
        ...paginateByTime(newestFirst, MESSAGES_PER_PAGE, ({ send_time }) => send_time, offset),
      };
    },
    listingMsgs: (_, { listing_id, offset }, context) => {
      const { user_id } = requireUser(context);
      requireOwnListing(context, listing_id);
      const about = getUserConversations(context.world, user_id).filter(({ listings }) =>
        listings.includes(listing_id),
      );
      return createConversationPage(context, about, offset);
    },
  },
  ChatMutations: {
    send: (_, { p_id, content, payload, img }, context) => {
      const { user_id } = requireUser(context);
      // Must run before `write`, so that a refused message is never stored.
      const reason = getMessagingError(context.world, user_id, p_id);
      if (reason) throw localizedError(context, reason.ar, reason.en);
      return write(context.world, user_id, p_id, { content, payload, img });
    },
    delete: (_, { msg_id }, context) => {
      const conversation = findOwnConversation(context, msg_id);
      if (!conversation) throw localizedError(context, 'المحادثة غير موجودة', 'Conversation not found');
      // Hides nothing for the other party: the messages stay, and only the time of the newest one
      // is noted under this user's id. An empty conversation notes 0.
      conversation.deleted[requireUser(context).user_id] = conversation.messages.at(-1)?.send_time ?? 0;
      return true;
    },
  },
};
