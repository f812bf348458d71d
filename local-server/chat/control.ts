/*
 * Lets tests act as a chat user through `/__control`: one endpoint writes a message, one marks a
 * conversation read, and one takes the chat sockets down or up. The first two call the same
 * functions as the socket server, so stored state changes in the same way.
 */
import type { World } from '../world';
import { findConversation, type MessageContent, markConversationRead, write } from './conversations';
import type { serveChat } from './socket';

interface ChatUsers {
  /** Phone numbers or user ids. */
  from: number;
  to: number;
}
interface NewMessage extends ChatUsers, Partial<MessageContent> {
  listing_id?: number;
}

/** Creates the `/__control` endpoints that simulate another chat user and a broken chat connection. */
export function createChatControlEndpoints(getWorld: () => World, socket: ReturnType<typeof serveChat>) {
  // A number that matches no phone is used as a user id unchanged.
  const getUserId = (phoneOrUserId: number) =>
    getWorld().findByPhone(phoneOrUserId)?.user_id ?? phoneOrUserId;
  return {
    '/chat/write': ({ from, to, listing_id, content = '', ...fields }: NewMessage) =>
      write(getWorld(), getUserId(from), getUserId(to), { content, ...fields }, listing_id),
    '/chat/read': ({ from, to }: ChatUsers) => {
      const conversation = findConversation(getWorld(), getUserId(from), getUserId(to));
      // `from` is the reader here, so the read time of `to` stays as it was.
      if (conversation) markConversationRead(conversation, getUserId(from));
      return { found: Boolean(conversation) };
    },
    '/chat/line': ({ up }: { up: boolean }) => {
      socket.setOnline(up);
      return { up };
    },
  };
}
