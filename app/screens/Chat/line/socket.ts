import { io, type Socket } from 'socket.io-client';
import type { Thread } from '@/app/api/chat';
import { appConfig } from '@/app/core/config';
import { isKnownOffline } from '@/platform/network';
import { isMadeOf, isSame, type Outgoing } from './outgoing';
import { answered, isAnswer } from './settle';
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
  isOver: boolean;
}

interface LineListener {
  onUp: () => void;
  onThread: (message: Thread) => void;
  /** The line is gone. `unanswered` may or may not have arrived. */
  onLost: (unanswered: Outgoing[], isRefused: boolean) => void;
}

// At most one is open, for the conversation on the screen.
let line: Line | undefined;

function close(ended: Line) {
  ended.isOver = true;
  if (line === ended) line = undefined;
  ended.socket.close();
}

// A socket tells of its end late, when the next one may be open.
function lose(lost: Line, isRefused = false) {
  if (lost.isOver) return;
  close(lost);
  lost.listener.onLost(lost.unanswered, isRefused);
}

export function connect(talk: Talk, listener: LineListener) {
  if (line) return;
  const socket = io(appConfig.chatUri, { forceNew: true, reconnection: false, timeout: PATIENCE });
  const opened: Line = { talk, socket, isUp: false, unanswered: [], listener, isOver: false };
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
    const sent =
      opened.unanswered.find((outgoing) => isSame(outgoing, message)) ??
      (isAnswer(message) ? undefined : opened.unanswered.find((outgoing) => isMadeOf(outgoing, message)));
    if (sent) {
      opened.unanswered.splice(opened.unanswered.indexOf(sent), 1);
      answered(sent, message);
    }
    if (line !== opened) {
      if (!opened.unanswered.length) close(opened);
      return;
    }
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
  // Behind the page for signing in it would stay as it is, and hear nothing of the new login.
  socket.on('error token', (error) => {
    console.error(error);
    lose(opened);
  });
}

/**
 * What the socket was given may be lost with it while it still changes its way of sending. So it
 * stays until all of that has come back, apart from the conversation.
 */
export function disconnect() {
  const left = line;
  line = undefined;
  if (!left) return;
  if (!left.isUp || isKnownOffline()) lose(left);
  else if (!left.unanswered.length) close(left);
}

/** False when no socket is open for this conversation. */
export function sendMessageViaSocket(outgoing: Outgoing) {
  const used = line;
  if (!used || used.talk.pId !== outgoing.talk.pId || used.talk.userId !== outgoing.talk.userId) return false;
  used.unanswered.push(outgoing);
  used.socket.emit('send', outgoing.record);
  setTimeout(() => {
    if (used.unanswered.includes(outgoing)) lose(used);
  }, PATIENCE);
  return true;
}
