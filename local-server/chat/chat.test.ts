/** @jest-environment node */
import { get, type IncomingMessage, request } from 'node:http';
import { io, type Socket } from 'socket.io-client';
import { createServer, type LocalServer } from '../server';

let server: LocalServer;
/**
 * Collected as they are opened, so that afterAll can close them before the server even if a test
 * fails halfway.
 */
const sockets: Socket[] = [];
beforeAll(async () => {
  server = await createServer();
});
afterAll(async () => {
  for (const socket of sockets) socket.close();
  await server.close();
});

/**
 * The phone must belong to an existing account: an unknown one falls back to user id 0.
 */
const signInByPhone = (phone: number) => {
  const user_id = server.world.findByPhone(phone)?.user_id ?? 0;
  return { user_id, token: server.world.signIn(user_id) };
};

/**
 * Opens the conversation of one user with p_id. The server asks for the token by an event of the
 * same name, so the answer is registered before waiting. The promise resolves at "connected", and
 * only then may the test send.
 */
async function openConversation({ user_id, token }: ReturnType<typeof signInByPhone>, p_id: number) {
  const socket = io(server.url);
  sockets.push(socket);
  socket.on('token', () => socket.emit('token', { token, user_id, p_id }));
  await new Promise((resolve) => socket.on('connected', resolve));
  return socket;
}

/** Simulates a browser in which a person is signed in, and collects the events that the browser receives. */
async function openBrowser({ token }: ReturnType<typeof signInByPhone>) {
  // The browser cookie is set only for requests that accept HTML.
  const headers = { accept: 'text/html' };
  const page = await new Promise<IncomingMessage>((resolve) => get(server.url, { headers }, resolve));
  const cookie = page.headers['set-cookie']?.[0]?.split(';')[0] ?? '';
  // Sends the token together with the cookie, which lets the server link this browser to the user.
  // It must finish before the test goes on, or a push could find no browser for that user.
  await new Promise((resolve) => {
    const url = `${server.url}/auth-graphql?token=${token}`;
    request(url, { method: 'POST', headers: { cookie } }, resolve).end('{"query":"{User{msgs}}"}');
  });
  const received: string[] = [];
  const events = await new Promise<IncomingMessage>((resolve) =>
    get(`${server.url}/__control/events`, { headers: { cookie } }, resolve),
  );
  // The response stays open and delivers events as they happen, until close destroys it.
  events.setEncoding('utf8').on('data', (text) => received.push(text));
  return { received, close: () => events.destroy() };
}

/**
 * Checks every 10 milliseconds and has no limit of its own: if the condition never holds, the time
 * limit of Jest ends the test.
 */
const waitUntil = async (isTrue: () => boolean) => {
  while (!isTrue()) await new Promise((resolve) => setTimeout(resolve, 10));
};

test('a message reaches both users, and is pushed to the receiver only while the conversation is closed', async () => {
  const [seeker, owner] = [signInByPhone(500000001), signInByPhone(500000002)];
  const browsers = [await openBrowser(seeker), await openBrowser(owner)];
  // Counts an event for each browser, seeker first. The pieces are joined before counting, as one
  // event may arrive split in two.
  const count = (event: string) =>
    browsers.map(({ received }) => received.join('').split(`"type":"${event}"`).length - 1);
  const receivedMessages: string[] = [];

  const first = await openConversation(seeker, owner.user_id);
  first.on('thread', ({ content }) => receivedMessages.push(`seeker ${content}`));
  first.emit('send', { pId: owner.user_id, content: 'hello' });
  // The owner has not opened the conversation yet, so the first message must be pushed to the
  // owner's browser, and only the seeker's socket shows it.
  await waitUntil(() => count('push')[1] === 1 && receivedMessages.length > 0);
  expect(receivedMessages).toEqual(['seeker hello']);

  const second = await openConversation(owner, seeker.user_id);
  second.on('thread', ({ content }) => receivedMessages.push(`owner ${content}`));
  first.emit('send', { pId: owner.user_id, content: 'again' });
  // Three in total: "hello" at the seeker, then "again" at both.
  await waitUntil(() => receivedMessages.length === 3);
  // Events arrive in order: once "last" has arrived, no push message can follow.
  request(`${server.url}/__control/event`, { method: 'POST' }).end('{"type":"last"}');
  await waitUntil(() => !count('last').includes(0));
  // The single push is the one for "hello". "again" added none, because the owner had the
  // conversation open, and the sender never gets one.
  expect(count('push')).toEqual([0, 1]);
  for (const { close } of browsers) close();
});
