/** @jest-environment node */
import { get, type IncomingMessage, request } from 'node:http';
import { io, type Socket } from 'socket.io-client';
import { createServer, type LocalServer } from '../server';

let server: LocalServer;
const sockets: Socket[] = [];
beforeAll(async () => {
  server = await createServer();
});
afterAll(async () => {
  for (const socket of sockets) socket.close();
  await server.close();
});

const person = (phone: number) => {
  const user_id = server.world.findByPhone(phone)?.user_id ?? 0;
  return { user_id, token: server.world.signIn(user_id) };
};

async function openConversation({ user_id, token }: ReturnType<typeof person>, p_id: number) {
  const socket = io(server.url);
  sockets.push(socket);
  socket.on('token', () => socket.emit('token', { token, user_id, p_id }));
  await new Promise((resolve) => socket.on('connected', resolve));
  return socket;
}

/** A browser in which somebody is signed in, and what it is told. */
async function openBrowser({ token }: ReturnType<typeof person>) {
  const headers = { accept: 'text/html' };
  const page = await new Promise<IncomingMessage>((resolve) => get(server.url, { headers }, resolve));
  const cookie = page.headers['set-cookie']?.[0]?.split(';')[0] ?? '';
  await new Promise((resolve) => {
    const url = `${server.url}/auth-graphql?token=${token}`;
    request(url, { method: 'POST', headers: { cookie } }, resolve).end('{"query":"{User{msgs}}"}');
  });
  const told: string[] = [];
  const events = await new Promise<IncomingMessage>((resolve) =>
    get(`${server.url}/__control/events`, { headers: { cookie } }, resolve),
  );
  events.setEncoding('utf8').on('data', (text) => told.push(text));
  return { told, close: () => events.destroy() };
}

const until = async (isTrue: () => boolean) => {
  while (!isTrue()) await new Promise((resolve) => setTimeout(resolve, 10));
};

test('a message reaches both sides, and as a push the receiver alone while they look elsewhere', async () => {
  const [seeker, owner] = [person(500000001), person(500000002)];
  const browsers = [await openBrowser(seeker), await openBrowser(owner)];
  const count = (event: string) =>
    browsers.map(({ told }) => told.join('').split(`"type":"${event}"`).length - 1);
  const heard: string[] = [];

  const first = await openConversation(seeker, owner.user_id);
  first.on('thread', ({ content }) => heard.push(`seeker ${content}`));
  first.emit('send', { pId: owner.user_id, content: 'hello' });
  await until(() => count('push')[1] === 1 && heard.length > 0);
  expect(heard).toEqual(['seeker hello']);

  const second = await openConversation(owner, seeker.user_id);
  second.on('thread', ({ content }) => heard.push(`owner ${content}`));
  first.emit('send', { pId: owner.user_id, content: 'again' });
  await until(() => heard.length === 3);
  // It comes after whatever they were told before.
  request(`${server.url}/__control/event`, { method: 'POST' }).end('{"type":"last"}');
  await until(() => !count('last').includes(0));
  expect(count('push')).toEqual([0, 1]);
  for (const { close } of browsers) close();
});
