import { createServer as createHttpServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { agreementActions } from './answers/agreements/stored';
import { chatActions } from './chat/control';
import { pushMessage } from './chat/pushMessage';
import { SOCKET_PATH, serveChat } from './chat/socket';
import type { Context } from './context';
import { Control, type Fault } from './control';
import { serveFiles } from './files';
import { serveGateway } from './gateway';
import { readBody, readJson, sendJson } from './http/answer';
import { serveFolder } from './http/client';
import { proxyTo } from './http/proxy';
import { copyToPartner } from './partner';
import { servePlaces } from './placeServices';
import { answer, readOperation } from './schema';
import { storeUpload } from './uploads';
import { type Code, World } from './world';

export interface ServerOptions {
  /** 0 takes a free one. */
  port?: number;
  /** The address of a development server; without one the built client is served. */
  metro?: string;
  dist?: string;
  onCode?: (code: Code) => void;
}

const graphqlPaths = ['/graphql', '/auth-graphql', '/services-graphql'];

const header = ({ headers }: IncomingMessage, name: string) => {
  const value = headers[name];
  return Array.isArray(value) ? value[0] : value;
};

function misbehave(response: ServerResponse, { status, error, body, authError }: Fault) {
  const isAuthError = authError === true;
  if (body !== undefined) {
    response.writeHead(status ?? 200, { 'content-type': 'application/json' });
    response.end(body);
    return true;
  }
  if (error === undefined && status === undefined && !isAuthError) return false;
  const message = error ?? `Status ${status ?? 401}`;
  sendJson(
    response,
    { errors: [{ message }], ...(isAuthError && { AuthError: true }) },
    status ?? (isAuthError ? 401 : 200),
  );
  return true;
}

export async function createServer({ port = 0, metro, dist, onCode }: ServerOptions = {}) {
  const createWorld = () =>
    new World({
      onCode,
      onMessage(message, conversation) {
        if (!chat.deliver(message, conversation)) pushMessage(control, world, message, conversation);
      },
    });
  let world = createWorld();
  const proxy = metro ? proxyTo(metro) : undefined;
  const serveClient = serveFolder(dist ?? join(__dirname, '../dist'));

  async function graphql(request: IncomingMessage, response: ServerResponse, url: URL) {
    const asked = await readJson(request);
    const operation = readOperation(asked);
    const isKnown = 'document' in operation;
    const { name, fields } = isKnown ? operation : { name: undefined, fields: [] };
    const { pathname: path } = url;
    const { headers } = request;
    control.record({
      time: Date.now(),
      method: 'POST',
      path,
      operation: name,
      fields,
      variables: asked.variables,
      headers,
    });

    const fault = control.takeFault([name, path, ...fields]);
    if (fault) await control.delay(fault);
    if (fault && misbehave(response, fault)) return;
    if (!isKnown) return sendJson(response, { errors: operation.errors }, 400);

    const isOpen = path !== '/auth-graphql';
    const token = (isOpen ? header(request, 'token') : url.searchParams.get('token')) ?? undefined;
    const user = world.findLogin(token);
    if (user) control.browsers.noteLogin(request, token);
    const language = header(request, 'app-language') === 'en' ? 'en' : 'ar';
    // Without any login a guest asks, and each operation decides what a guest may know.
    const isGuest = !token || token === 'null';
    if (!isOpen && !user && !isGuest) {
      const message = language === 'en' ? 'Please sign in again' : 'الرجاء تسجيل الدخول مرة أخرى';
      return sendJson(response, { AuthError: true, errors: [{ message }] }, 401);
    }
    const context: Context = { world, user, token, language, origin: `http://${headers.host}` };
    const answered = await answer(operation, asked, context);
    if (!fault?.isLost) return sendJson(response, answered);
    // Had it not begun, a browser might send the order once more by itself.
    response.writeHead(200, { 'content-length': 2 });
    response.write('{', () => response.destroy());
  }

  async function handle(request: IncomingMessage, response: ServerResponse) {
    const url = new URL(request.url ?? '/', 'http://localhost');
    const path = url.pathname;
    const method = request.method ?? 'GET';
    if (path.startsWith('/__control/')) {
      return control.handle(request, response, path.slice('/__control'.length));
    }
    if (method === 'POST' && graphqlPaths.includes(path)) return graphql(request, response, url);

    const isOwn = /^\/(upload|geocode|stc-coverage|partner|s3|images|files|videos|site|gateway)\//.test(path);
    if (isOwn) {
      control.record({ time: Date.now(), method, path, headers: request.headers });
      const fault = control.takeFault([path]);
      if (fault) await control.delay(fault);
      if (fault && misbehave(response, fault)) return;
    }
    if (method === 'PUT' && path.startsWith('/upload/')) {
      const bytes = await readBody(request);
      const type = header(request, 'content-type') ?? '';
      const status = storeUpload(world, path.slice('/upload/'.length), type, bytes);
      return sendJson(response, {}, status);
    }
    if (method === 'POST' && path === '/partner/copy') {
      return sendJson(response, copyToPartner(world, await readJson(request)));
    }
    if (path.startsWith('/gateway/')) return serveGateway(world, request, response, path);
    if (servePlaces(world, response, url)) return;
    if (isOwn) return serveFiles(world, request, response, decodeURIComponent(path));
    control.browsers.mark(request, response);
    if (proxy) return proxy.handle(request, response);
    return serveClient(request, response, decodeURIComponent(path));
  }

  const server = createHttpServer((request, response) => {
    handle(request, response).catch((error: unknown) => {
      const message = error instanceof Error ? error.message : String(error);
      if (response.headersSent) response.end();
      else {
        sendJson(
          response,
          { errors: [{ message }] },
          error instanceof SyntaxError || error instanceof URIError ? 400 : 500,
        );
      }
    });
  });
  // A client may send its next request at the very moment when an idle connection is closed.
  server.keepAliveTimeout = 0;
  const chat = serveChat(server, () => world);
  const control = new Control(
    () => world,
    () => {
      world = createWorld();
      chat.reset();
    },
    { ...chatActions(() => world, chat), ...agreementActions(() => world) },
  );
  if (proxy) {
    server.on('upgrade', (request, socket, head) => {
      if (!request.url?.startsWith(SOCKET_PATH)) proxy.upgrade(request, socket, head);
    });
  }
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, resolve);
  });
  const address = server.address() as AddressInfo;
  return {
    url: `http://localhost:${address.port}`,
    get world() {
      return world;
    },
    async close() {
      control.close();
      await chat.close();
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}

export type LocalServer = Awaited<ReturnType<typeof createServer>>;
