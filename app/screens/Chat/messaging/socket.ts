import { io, type Socket } from 'socket.io-client';
import type { Thread } from '@/app/api/chat';
import { appConfig } from '@/app/core/config';
import { isKnownOffline } from '@/platform/network';
import type { ConversationIds } from './conversation';
import { hasSameContent, mayBeEditedServerCopy, type OutgoingMessage } from './outgoingMessage';
import { getMsgIdsFromPIdAndUserId } from './threads';
import { isBeingSent, isMatchedServerMessage, showConfirmedMessage } from './unsentMessages';

/** Milliseconds to wait for the connection, and for the server to confirm a message. */
const RESPONSE_TIMEOUT = 10_000;

interface ChatConnection {
  conversation: ConversationIds;
  socket: Socket;
  /**
   * True once the user's token has been sent to the server. Before that, the server doesn't know who sends
   * the messages.
   */
  isReady: boolean;
  unconfirmed: OutgoingMessage[];
  listener: ConnectionListener;
  isClosed: boolean;
}

interface ConnectionListener {
  onConnect: () => void;
  onMessage: (message: Thread) => void;
  /**
   * Called when the connection is lost. The server may have received some of the unconfirmed messages.
   * `isRejected` is true if the connection was closed because the server rejected a message.
   */
  onDisconnect: (unconfirmed: OutgoingMessage[], isRejected: boolean) => void;
}

// The connection for the conversation on the screen. At most one is open.
let currentConnection: ChatConnection | undefined;

function close(connection: ChatConnection) {
  connection.isClosed = true;
  if (currentConnection === connection) currentConnection = undefined;
  connection.socket.close();
}

// Closes a lost connection and notifies its listener. Does nothing if the connection is already closed: its
// socket may report the loss late, when a new connection is already open.
function handleLoss(connection: ChatConnection, isRejected = false) {
  if (connection.isClosed) return;
  close(connection);
  connection.listener.onDisconnect(connection.unconfirmed, isRejected);
}

// Returns the sent message that the server has returned. Returns undefined if another connection has already
// matched the server's message, or has sent the same text.
function findConfirmedMessage({ unconfirmed }: ChatConnection, message: Thread) {
  if (isMatchedServerMessage(message)) return undefined;
  const identical = unconfirmed.find((outgoing) => hasSameContent(outgoing, message));
  if (identical || isBeingSent(message)) return identical;
  return unconfirmed.find((outgoing) => mayBeEditedServerCopy(outgoing, message));
}

export function connect(conversation: ConversationIds, listener: ConnectionListener) {
  if (currentConnection) return;
  const socket = io(appConfig.chatUri, { forceNew: true, reconnection: false, timeout: RESPONSE_TIMEOUT });
  const connection: ChatConnection = {
    conversation,
    socket,
    isReady: false,
    unconfirmed: [],
    listener,
    isClosed: false,
  };
  currentConnection = connection;
  const { ownId, peerId } = conversation;
  const msgIds = getMsgIdsFromPIdAndUserId(peerId, ownId);

  socket.on('token', () => {
    socket.emit('token', { token: appConfig.tokens.auth.current, user_id: ownId, p_id: peerId });
    if (connection.isReady) return;
    connection.isReady = true;
    listener.onConnect();
  });
  socket.on('thread', (message: Thread) => {
    if (!msgIds.includes(message.msg_id)) return;
    const confirmed = findConfirmedMessage(connection, message);
    if (confirmed) {
      connection.unconfirmed.splice(connection.unconfirmed.indexOf(confirmed), 1);
      showConfirmedMessage(confirmed, message);
    }
    if (currentConnection !== connection) {
      if (!connection.unconfirmed.length) close(connection);
      return;
    }
    listener.onMessage(message);
    if (message.sender_id === ownId) socket.emit('seen');
  });
  socket.on('disconnect', () => handleLoss(connection));
  socket.on('connect_error', (error) => {
    console.error(error);
    handleLoss(connection);
  });
  socket.on('error send', (error) => {
    console.error(error);
    handleLoss(connection, true);
  });
  // Close the connection if the server rejects the token. Otherwise the connection would stay open during the
  // next sign-in and never send the new token.
  socket.on('error token', (error) => {
    console.error(error);
    handleLoss(connection);
  });
}

/**
 * Leaves the conversation. If the server hasn't confirmed all sent messages, the socket stays open until
 * then, because closing it early could lose messages.
 */
export function disconnect() {
  const connection = currentConnection;
  currentConnection = undefined;
  if (!connection) return;
  if (!connection.isReady || isKnownOffline()) handleLoss(connection);
  else if (!connection.unconfirmed.length) close(connection);
}

/** Sends a message over the socket. Returns false if no socket is open for the message's conversation. */
export function sendMessageViaSocket(outgoing: OutgoingMessage) {
  const connection = currentConnection;
  if (
    !connection ||
    connection.conversation.peerId !== outgoing.conversation.peerId ||
    connection.conversation.ownId !== outgoing.conversation.ownId
  )
    return false;
  connection.unconfirmed.push(outgoing);
  connection.socket.emit('send', outgoing.record);
  setTimeout(() => {
    if (connection.unconfirmed.includes(outgoing)) handleLoss(connection);
  }, RESPONSE_TIMEOUT);
  return true;
}
