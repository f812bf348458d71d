import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import type { Thread } from '@/contract/generated/server';
import type { World } from '../world';
import { getMessagingError } from './blocking';
import type { Conversation } from './conversation';
import { findConversation, getOtherUserId, markConversationRead, write } from './conversations';

export const SOCKET_PATH = '/socket.io/';

interface TokenMessage {
  token: string;
  user_id: number;
  p_id: number;
}
interface SendMessage {
  pId: number;
  content: string;
  img?: string;
  payload?: string;
  listing_id?: number;
}
interface ChatSession {
  userId: number;
  peerId: number;
}

/** Serves the chat over web sockets. Each socket belongs to one user with one open conversation. */
export function serveChat(server: HttpServer, getWorld: () => World) {
  const sessions = new Map<Socket, ChatSession>();
  let isOnline = true;
  const io = new Server(server, {
    path: SOCKET_PATH,
    serveClient: false,
    cors: { origin: true },
    // Keep other upgrade requests open: the development server needs them.
    destroyUpgrade: false,
    allowRequest: (_, decide) => decide(null, isOnline),
  });

  function openSession(socket: Socket, { token, user_id, p_id }: TokenMessage) {
    if (getWorld().findUserByToken(token)?.user_id !== user_id) {
      socket.emit('error token', { message: 'This is no valid login' });
      return undefined;
    }
    const session = { userId: user_id, peerId: p_id };
    sessions.set(socket, session);
    socket.emit('connected', {});
    return session;
  }

  io.on('connection', (socket) => {
    // The simulated outage began while this socket was connecting.
    if (!isOnline) return socket.disconnect(true);
    // Resolves once the client has sent a valid token. Chat messages that arrive earlier wait for this.
    const sessionPromise = new Promise<ChatSession>((resolve) => {
      socket.on('token', (tokenMessage: TokenMessage) => {
        const session = openSession(socket, tokenMessage);
        if (session) resolve(session);
      });
    });
    socket.on('send', async ({ pId, listing_id, ...content }: SendMessage) => {
      const { userId } = await sessionPromise;
      const reason = getMessagingError(getWorld(), userId, pId);
      if (reason) socket.emit('error send', { message: reason.en });
      else write(getWorld(), userId, pId, content, listing_id);
    });
    socket.on('seen', async () => {
      const { userId, peerId } = await sessionPromise;
      const conversation = findConversation(getWorld(), userId, peerId);
      if (!conversation) return;
      markConversationRead(conversation, userId);
      for (const [other, otherSession] of sessions) {
        if (otherSession.userId === peerId && otherSession.peerId === userId)
          other.emit('thread seen', { sender_id: userId });
      }
    });
    socket.on('disconnect', () => sessions.delete(socket));
    socket.emit('token', {});
  });

  return {
    /**
     * Sends a message to all sockets that show its conversation. Returns whether the receiver has read it.
     */
    sendToSockets(message: Thread, conversation: Conversation) {
      const receiver = getOtherUserId(conversation, message.sender_id);
      let isRead = false;
      for (const [socket, { userId, peerId }] of sessions) {
        const isOpen =
          conversation.parties.includes(userId) && getOtherUserId(conversation, userId) === peerId;
        if (!isOpen) continue;
        socket.emit('thread', message);
        if (userId === receiver) isRead = true;
      }
      if (isRead) markConversationRead(conversation, receiver);
      return isRead;
    },
    /** Simulates an outage: `false` closes all sockets and refuses new ones until `true` is passed. */
    setOnline(next: boolean) {
      isOnline = next;
      if (!isOnline) io.disconnectSockets(true);
    },
    reset() {
      isOnline = true;
      io.disconnectSockets(true);
    },
    close: () => io.close(),
  };
}
