import { createServer as createHttpServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { createChatControlEndpoints } from './chat/control';
import { pushMessage } from './chat/pushMessage';
import { SOCKET_PATH, serveChat } from './chat/socket';
import type { Context } from './context';
import { Control, type Fault } from './control';
import { serveFiles } from './files';
import { servePaymentGateway } from './gateway';
import { readBody, readJson, sendJson } from './http/body';
import { createDevServerProxy } from './http/proxy';
import { serveFolder } from './http/serveFolder';
import { copyListingToPartner } from './partnerSite';
import { serveGeocodingAndCoverage } from './placeServices';
import { createAgreementControlEndpoints } from './resolvers/agreements/stored';
import { executeOperation, parseOperation } from './schema';
import { storeUpload } from './uploads';
import { type VerificationCode, World } from './world';

export interface ServerOptions {
  /** The port to listen on. 0 picks a free port. */
  port?: number;
  /** URL of the Metro development server. If not set, the built client is served. */
  metro?: string;
  dist?: string;
  onCode?: (code: VerificationCode) => void;
}

const graphqlPaths = ['/graphql', '/auth-graphql', '/services-graphql'];

const getHeader = ({ headers }: IncomingMessage, name: string) => {
  const value = headers[name];
  return Array.isArray(value) ? value[0] : value;
};

function sendFault(response: ServerResponse, { status, error, body, authError }: Fault) {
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

/**
 * Makes the response end in the middle, with a dropped connection. If the connection were dropped before the
 * response has started, browsers might resend the request.
 */
function loseResponse(response: ServerResponse) {
  response.end = () => {
    response.write('{', () => response.destroy());
    return response;
  };
}

export async function createServer({ port = 0, metro, dist, onCode }: ServerOptions = {}) {
  const createWorld = () =>
    new World({
      onCode,
      onMessage(message, conversation) {
        if (!chat.sendToSockets(message, conversation)) pushMessage(control, world, message, conversation);
      },
    });
  let world = createWorld();
  const proxy = metro ? createDevServerProxy(metro) : undefined;
  const serveClient = serveFolder(dist ?? join(__dirname, '../dist'));

  async function handleGraphql(request: IncomingMessage, response: ServerResponse, url: URL) {
    const body = await readJson(request);
    const operation = parseOperation(body);
    const isValid = 'document' in operation;
    const { name, fields } = isValid ? operation : { name: undefined, fields: [] };
    const { pathname: path } = url;
    const { headers } = request;
    control.record({
      time: Date.now(),
      method: 'POST',
      path,
      operation: name,
      fields,
      variables: body.variables,
      headers,
    });

    const fault = control.takeFault([name, path, ...fields]);
    if (fault) await control.applyDelay(fault);
    if (fault && sendFault(response, fault)) return;
    if (!isValid) return sendJson(response, { errors: operation.errors }, 400);

    const isPublicEndpoint = path !== '/auth-graphql';
    const token =
      (isPublicEndpoint ? getHeader(request, 'token') : url.searchParams.get('token')) ?? undefined;
    const user = world.findUserByToken(token);
    if (user) control.browsers.rememberToken(request, token);
    const language = getHeader(request, 'app-language') === 'en' ? 'en' : 'ar';
    // Requests without a token come from guests. Each operation decides what guests may see.
    const isGuest = !token || token === 'null';
    if (!isPublicEndpoint && !user && !isGuest) {
      const message = language === 'en' ? 'Please sign in again' : 'الرجاء تسجيل الدخول مرة أخرى';
      return sendJson(response, { AuthError: true, errors: [{ message }] }, 401);
    }
    const context: Context = { world, user, token, language, origin: `http://${headers.host}` };
    const result = await executeOperation(operation, body, context);
    if (fault?.isLost) loseResponse(response);
    return sendJson(response, result);
  }

  async function handle(request: IncomingMessage, response: ServerResponse) {
    const url = new URL(request.url ?? '/', 'http://localhost');
    const path = url.pathname;
    const method = request.method ?? 'GET';
    if (path.startsWith('/__control/')) {
      return control.handle(request, response, path.slice('/__control'.length));
    }
    if (method === 'POST' && graphqlPaths.includes(path)) return handleGraphql(request, response, url);

    const isServerPath =
      /^\/(upload|geocode|stc-coverage|partner|s3|images|files|videos|site|gateway)\//.test(path);
    if (isServerPath) {
      control.record({ time: Date.now(), method, path, headers: request.headers });
      const fault = control.takeFault([path]);
      if (fault) await control.applyDelay(fault);
      if (fault && sendFault(response, fault)) return;
      if (fault?.isLost) loseResponse(response);
    }
    if (method === 'PUT' && path.startsWith('/upload/')) {
      const bytes = await readBody(request);
      const type = getHeader(request, 'content-type') ?? '';
      const status = storeUpload(world, path.slice('/upload/'.length), type, bytes);
      return sendJson(response, {}, status);
    }
    if (method === 'POST' && path === '/partner/copy') {
      return sendJson(response, copyListingToPartner(world, await readJson(request)));
    }
    if (path.startsWith('/gateway/')) return servePaymentGateway(world, request, response, path);
    if (serveGeocodingAndCoverage(world, response, url)) return;
    if (isServerPath) return serveFiles(world, request, response, decodeURIComponent(path));
    control.browsers.setCookie(request, response);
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
  // Never close idle connections: a client could be sending its next request at that moment.
  server.keepAliveTimeout = 0;
  const chat = serveChat(server, () => world);
  const control = new Control(
    () => world,
    () => {
      world = createWorld();
      chat.reset();
    },
    { ...createChatControlEndpoints(() => world, chat), ...createAgreementControlEndpoints(() => world) },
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
