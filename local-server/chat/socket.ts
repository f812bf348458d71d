import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import type { Thread } from '@/contract/generated/server';
import type { World } from '../world';
import type { Conversation } from './conversation';
import { findBetween, markRead, otherParty, write } from './conversations';
import { refuseTalk } from './refuseTalk';

export const SOCKET_PATH = '/socket.io/';

interface Claim {
  token: string;
  user_id: number;
  p_id: number;
}
interface Sent {
  pId: number;
  content: string;
  img?: string;
  payload?: string;
  listing_id?: number;
}
interface Talk {
  userId: number;
  peerId: number;
}

/** Live conversations: each socket belongs to one user who has one conversation open. */
export function serveChat(server: HttpServer, world: () => World) {
  const talks = new Map<Socket, Talk>();
  let isUp = true;
  const io = new Server(server, {
    path: SOCKET_PATH,
    serveClient: false,
    cors: { origin: true },
    // Other connections may be upgraded too: the development server's.
    destroyUpgrade: false,
    allowRequest: (_, decide) => decide(null, isUp),
  });

  function openTalk(socket: Socket, { token, user_id, p_id }: Claim) {
    if (world().findLogin(token)?.user_id !== user_id) {
      socket.emit('error token', { message: 'This is no valid login' });
      return undefined;
    }
    const talk = { userId: user_id, peerId: p_id };
    talks.set(socket, talk);
    socket.emit('connected', {});
    return talk;
  }

  io.on('connection', (socket) => {
    // The line was cut while this one was being opened.
    if (!isUp) return socket.disconnect(true);
    // What a client sends before its login is known waits for it.
    const opened = new Promise<Talk>((resolve) => {
      socket.on('token', (claim: Claim) => {
        const talk = openTalk(socket, claim);
        if (talk) resolve(talk);
      });
    });
    socket.on('send', async ({ pId, listing_id, ...written }: Sent) => {
      const { userId } = await opened;
      const reason = refuseTalk(world(), userId, pId);
      if (reason) socket.emit('error send', { message: reason.en });
      else write(world(), userId, pId, written, listing_id);
    });
    socket.on('seen', async () => {
      const { userId, peerId } = await opened;
      const conversation = findBetween(world(), userId, peerId);
      if (!conversation) return;
      markRead(conversation, userId);
      for (const [other, talk] of talks) {
        if (talk.userId === peerId && talk.peerId === userId)
          other.emit('thread seen', { sender_id: userId });
      }
    });
    socket.on('disconnect', () => talks.delete(socket));
    socket.emit('token', {});
  });

  return {
    /** Whether the message's receiver has the conversation open, and has so read it. */
    deliver(message: Thread, conversation: Conversation) {
      const receiver = otherParty(conversation, message.sender_id);
      let isRead = false;
      for (const [socket, { userId, peerId }] of talks) {
        const isOpen = conversation.parties.includes(userId) && otherParty(conversation, userId) === peerId;
        if (!isOpen) continue;
        socket.emit('thread', message);
        if (userId === receiver) isRead = true;
      }
      if (isRead) markRead(conversation, receiver);
      return isRead;
    },
    /** Cut, the line takes no new connection until it is up again. */
    setLine(next: boolean) {
      isUp = next;
      if (!isUp) io.disconnectSockets(true);
    },
    reset() {
      isUp = true;
      io.disconnectSockets(true);
    },
    close: () => io.close(),
  };
}
