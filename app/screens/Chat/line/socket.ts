import { io, type Socket } from 'socket.io-client';
import type { Thread } from '@/app/api/chat';
import { appConfig } from '@/app/core/config';
import { isKnownOffline } from '@/platform/network';
import { isArrived, type Outgoing } from './outgoing';
import type { Talk } from './talk';
import { getMsgIdsFromPIdAndUserId } from './threads';

/** How long a message may be on its way there and back. */
const PATIENCE = 10_000;

interface Line {
  talk: Talk;
  socket: Socket;
  /** The server knows who speaks. */
  isUp: boolean;
  unanswered: Outgoing[];
  listener: LineListener;
}

interface LineListener {
  onUp: () => void;
  onThread: (message: Thread) => void;
  /** The line is gone. `unanswered` may or may not have arrived. */
  onLost: (unanswered: Outgoing[], isRefused: boolean) => void;
}

// At most one is open, for the conversation on the screen.
let line: Line | undefined;

// A socket tells of its end late, when the next one may be open.
function lose(lost: Line, isRefused = false) {
  if (line !== lost) return;
  line = undefined;
  lost.socket.close();
  lost.listener.onLost(lost.unanswered, isRefused);
}

export function connect(talk: Talk, listener: LineListener) {
  if (line) return;
  const socket = io(appConfig.chatUri, { forceNew: true, reconnection: false, timeout: PATIENCE });
  const opened: Line = { talk, socket, isUp: false, unanswered: [], listener };
  line = opened;
  const { userId, pId } = talk;
  const msgIds = getMsgIdsFromPIdAndUserId(pId, userId);

  socket.on('token', () => {
    socket.emit('token', { token: appConfig.tokens.auth.current, user_id: userId, p_id: pId });
    if (opened.isUp) return;
    opened.isUp = true;
    listener.onUp();
  });
  socket.on('thread', (message: Thread) => {
    if (!msgIds.includes(message.msg_id)) return;
    const answered = opened.unanswered.findIndex((outgoing) => isArrived(outgoing, message));
    if (answered >= 0) opened.unanswered.splice(answered, 1);
    listener.onThread(message);
    if (message.sender_id === userId) socket.emit('seen');
  });
  socket.on('disconnect', () => lose(opened));
  socket.on('connect_error', (error) => {
    console.error(error);
    lose(opened);
  });
  socket.on('error send', (error) => {
    console.error(error);
    lose(opened, true);
  });
  socket.on('error token', (error) => console.error(error));
}

export function disconnect() {
  if (!line) return;
  // A working socket still delivers what it was given. Before that nothing has left.
  if (!line.isUp || isKnownOffline()) return lose(line);
  const { socket } = line;
  line = undefined;
  socket.close();
}

/** False when no socket is open for this conversation. */
export function sendMessageViaSocket(outgoing: Outgoing) {
  const used = line;
  if (used?.talk.opened !== outgoing.talk.opened) return false;
  used.unanswered.push(outgoing);
  used.socket.emit('send', outgoing.record);
  setTimeout(() => {
    if (used.unanswered.includes(outgoing)) lose(used);
  }, PATIENCE);
  return true;
}
