import type { IncomingMessage, ServerResponse } from 'node:http';
import { Browsers } from './browsers';
import { readJson, sendJson } from './http/answer';
import type { World } from './world';

/** What the server misbehaves with, for an operation or a path. */
export interface Fault {
  /** "getCities", "Web.cities" or "/graphql". */
  match: string;
  status?: number;
  /** The message of a GraphQL error. */
  error?: string;
  /** An answer as it stands, for instance a broken one. */
  body?: string;
  authError?: boolean;
  /** Milliseconds. */
  delay?: number;
  once?: boolean;
}

export interface Asked {
  time: number;
  method: string;
  path: string;
  operation?: string;
  fields?: string[];
  variables?: unknown;
  headers: IncomingMessage['headers'];
}

const KEPT = 5000;

/** The side door for tests: what was asked, what goes wrong, what happens outside. */
export class Control {
  private requests: Asked[] = [];
  private faults: Fault[] = [];
  private readonly listeners = new Map<ServerResponse, IncomingMessage>();
  readonly browsers = new Browsers();

  constructor(
    private readonly world: () => World,
    private readonly reset: () => void,
    private readonly actions: Record<string, (body: never) => unknown>,
  ) {}

  record(asked: Asked) {
    this.requests.push(asked);
    if (this.requests.length > KEPT) this.requests.shift();
  }

  takeFault(names: (string | undefined)[]): Fault | undefined {
    const fault = this.faults.find(({ match }) => names.includes(match));
    if (fault?.once) this.faults.splice(this.faults.indexOf(fault), 1);
    return fault;
  }

  private tell(event: object, isMeant = (_: IncomingMessage) => true) {
    const meant = [...this.listeners].filter(([, request]) => isMeant(request));
    for (const [listener] of meant) listener.write(`data: ${JSON.stringify(event)}\n\n`);
    return { clients: meant.length };
  }

  /** Reaches the browsers in which this user is signed in. */
  push(userId: number, message: object) {
    const isTheirs = (request: IncomingMessage) =>
      this.world().findLogin(this.browsers.loginOf(request))?.user_id === userId;
    this.tell({ type: 'push', message }, isTheirs);
  }

  private listen(request: IncomingMessage, response: ServerResponse) {
    response.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
    response.write(': connected\n\n');
    this.listeners.set(response, request);
    request.on('close', () => this.listeners.delete(response));
  }

  close() {
    for (const listener of this.listeners.keys()) listener.end();
  }

  async handle(request: IncomingMessage, response: ServerResponse, path: string) {
    const action = `${request.method} ${path}`;
    if (action === 'GET /events') return this.listen(request, response);
    if (action === 'GET /requests') return sendJson(response, this.requests);
    if (action === 'GET /codes') return sendJson(response, this.world().codes);
    if (action === 'GET /faults') return sendJson(response, this.faults);
    if (request.method !== 'POST') return sendJson(response, { error: `No ${action} here` }, 404);
    const body = await readJson(request);
    const act = this.actions[path];
    if (act) return sendJson(response, act(body as never));
    switch (path) {
      case '/reset':
        this.requests = [];
        this.faults = [];
        this.reset();
        return sendJson(response, { ok: true });
      case '/faults': {
        if (typeof body.match !== 'string') return sendJson(response, { error: '"match" is missing' }, 400);
        this.faults.push({ ...body, match: body.match });
        return sendJson(response, this.faults);
      }
      case '/push': {
        const { opened, ...message } = body;
        return sendJson(response, this.tell({ type: 'push', message, opened }));
      }
      case '/connection':
        return sendJson(response, this.tell({ type: 'connection', connected: body.online === true }));
      case '/link':
        return sendJson(response, this.tell({ type: 'link', url: body.url }));
      case '/event':
        return sendJson(response, this.tell(body));
      case '/expire':
        this.world().expireLogins();
        return sendJson(response, { ok: true });
      default:
        return sendJson(response, { error: `No ${action} here` }, 404);
    }
  }
}
